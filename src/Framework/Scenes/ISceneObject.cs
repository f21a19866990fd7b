namespace Vanta;

/// <summary>Registers with its scene's <see cref="SceneController"/> to be notified when the scene starts and ends.</summary>
public interface ISceneObject
{
    void OnSceneStart();

    void OnSceneEnd();
}
