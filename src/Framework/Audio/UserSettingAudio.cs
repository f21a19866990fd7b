/*
 * Keeps three volumes and hands out the music and effect levels already multiplied by the master.
 * Load reads them from the UserData component through the property setters, and each setter runs
 * Change, which stores the value, writes it to UserData and notifies listeners. Players such as
 * SFXPlayer read the computed level when notified.
 */
namespace Vanta;

/// <summary>The framework's master, music and effect volumes. They are 0 until they are loaded; every change is broadcast.</summary>
public sealed class UserSettingAudio : SingletonBehaviour<UserSettingAudio>
{
    const string MasterKey = "volumeMaster", MusicKey = "volumeMusic", SfxKey = "volumeSfx";
    const float DefaultVolume = 1;
    const double Epsilon = 1e-6;

    public static float computedMusicVolume => instance.musicVolume * instance.volume;

    public static float computedSFXVolume => instance.sfxVolume * instance.volume;

    public float volume { get; set => Change(ref field, value, MasterKey, NotificationIDs.volumeChange); }

    public float musicVolume { get; set => Change(ref field, value, MusicKey, NotificationIDs.musicVolumeChange); }

    public float sfxVolume { get; set => Change(ref field, value, SfxKey, NotificationIDs.sfxVolumeChange); }

    /// <summary>The store on the same object; a file unless another was put there.</summary>
    public UserData userData => Get<UserData>() is { } store ? store : Add<FileUserData>();

    public static void Load()
    {
        var settings = instance;
        // On a first load the other two volumes are still 0 here, so listeners compute 0 until
        // their own volume follows.
        settings.volume = settings.userData.GetFloat(MasterKey, DefaultVolume);
        settings.sfxVolume = settings.userData.GetFloat(SfxKey, DefaultVolume);
        settings.musicVolume = settings.userData.GetFloat(MusicKey, DefaultVolume);
    }

    public static void Save() => instance.userData.Save();

    void Change(ref float stored, float value, string key, string notificationID)
    {
        // The tolerance is relative: 1 against 1.000001 is skipped, but 0 against a tiny value
        // counts as a change.
        if (Math.NearlyEqual(stored, value, Epsilon))
            return;
        // Must precede the broadcast, because listeners read the new value back through the
        // computed properties.
        stored = value;
        userData.SetFloat(key, value);
        NotificationCenter.Broadcast(notificationID);
    }
}
