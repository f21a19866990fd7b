namespace Vanta;

/// <summary>Keeps its object, which carries the framework's services, across scenes, and loads the audio settings.</summary>
public sealed class Core : SerializedSingletonBehaviour<Core>
{
    static readonly FirstCopy<Core> first = new();

    protected override void OnCreated()
    {
        if (first.Claim(this))
            EnforceSingleton();
    }

    protected override void OnFirstFrame() => UserSettingAudio.Load();
}
