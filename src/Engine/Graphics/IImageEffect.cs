namespace Engine;

/// <summary>A component beside a camera that post-processes the picture on the screen.</summary>
public interface IImageEffect
{
    /// <summary>Called at the end of every frame in which the camera is on the screen, with or without a renderer.</summary>
    void AddPasses(List<ScreenPass> passes);
}
