namespace Vanta;

/// <summary>A scene's own component, which claims the scene's <see cref="SceneController"/>.</summary>
public interface ISceneSpecific
{
    void StartScene();

    void EndScene();
}
