namespace Vanta;

/// <summary>Registers with its scene's <see cref="SceneController"/> to hear the scene start and end.</summary>
public interface ISceneObject
{
    void OnSceneStart();

    void OnSceneEnd();
}
