/*
 * Both lifecycle hooks set the same short timer, whose callback copies a template for each of the
 * three services that doesn't exist yet.
 */
namespace Vanta;

/// <summary>Instantiates the framework's persistent services shortly after start-up, unless they exist. Templates are inactive.</summary>
public sealed class MainSystemFactory : SingletonBehaviour<MainSystemFactory>
{
    const float Delay = .01f;

    public SceneObject projectCoreTemplate = null!;
    public SceneObject musicDirectorTemplate = null!;
    public SceneObject debugManagerTemplate = null!;

    public void TimerCallback()
    {
        // Checked when the timer fires, not when it is set, because both hooks can lead here.
        if (!Core.Exists())
            Instantiate(projectCoreTemplate);
        if (!MusicDirector.Exists())
            Instantiate(musicDirectorTemplate);
        if (!DebugManager.Exists())
            Instantiate(debugManagerTemplate);
    }

    protected override void OnCreated() => Timer.Register(Delay, TimerCallback);

    protected override void OnInstanceInit() => Timer.Register(Delay, TimerCallback);

    /// <summary>
    /// Activates the copy and leaves the template as it was.
    /// </summary>
    static void Instantiate(SceneObject template) => template.Copy().SetActive(true);
}
