/*
 * Waits for sceneSetup of its own scene, plays the clip and lets the clip's end trigger the switch
 * to mainMenuScene.
 */
namespace Vanta;

/// <summary>Plays a sound when its scene is set up, then switches to the main menu.</summary>
public sealed class SplashScene : SingletonBehaviour<SplashScene>
{
    public string mainMenuScene = "";
    public AudioClip? splashSFX;

    protected override void OnEnabled() => NotificationCenter<string>.AddListener(NotificationIDs.sceneSetup, SceneSetUp);

    protected override void OnDisabled() => NotificationCenter<string>.RemoveListener(NotificationIDs.sceneSetup, SceneSetUp);

    void SceneSetUp(string sceneSetup)
    {
        if (sceneSetup == SceneObject.Scene.Name)
            SpawnedSFXPlayer.Play2DAudioClip(splashSFX, OnSFXFinished);
    }

    void OnSFXFinished(string sfxName, SFXPlayer sfxPlayer)
    {
        // Detached before the switch, so that a further finish of this player can't ask for the
        // menu again.
        sfxPlayer.sfxFinishCallback -= OnSFXFinished;
        SceneManager.SwitchToScene(mainMenuScene);
    }
}
