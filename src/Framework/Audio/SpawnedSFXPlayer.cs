using System;

namespace Vanta;

/// <summary>Plays one-off sounds, each on a pooled player of its own that goes back to the pool at the end.</summary>
public sealed class SpawnedSFXPlayer : SFXPlayer
{
    /// <summary>The template for the project's pool.</summary>
    public static SceneObject CreateTemplate()
    {
        var template = new SceneObject(nameof(SpawnedSFXPlayer));
        template.SetActive(false);
        template.Add<AudioSource>();
        template.Add<SpawnedSFXPlayer>();
        template.KeepAcrossScenes();
        return template;
    }

    /// <param name="sfxFinishCallback">Stays subscribed to the pooled player until it removes itself.</param>
    public static void Play2DAudioClip(AudioClip? clip, Action<string, SFXPlayer>? sfxFinishCallback = null)
    {
        var pooled = PoolManager.Spawn(nameof(SpawnedSFXPlayer));
        var spawned = pooled ? pooled : CreateTemplate();
        var player = spawned.Get<SpawnedSFXPlayer>()!;
        player.sfxFinishCallback += sfxFinishCallback;
        spawned.KeepAcrossScenes();
        spawned.SetActive(true);
        player.PlayAudioClip(clip);
    }

    protected override void AudioClipFinished(AudioClip? clip)
    {
        base.AudioClipFinished(clip);
        PoolManager.Recycle(SceneObject);
    }
}
