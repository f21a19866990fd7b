using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>Shows video adverts, in a match framed as a commercial break. Without a provider nothing shows and nobody waits.</summary>
public sealed class ADManager : Component
{
    /// <summary>Real seconds between two adverts of a match.</summary>
    const float MinInterval = 120;

    const int MessageFrames = 180;

    /// <summary>Game seconds of quiet before and after an advert.</summary>
    const float Pause = 1;

    static readonly WorldSlot<ADManager> current = new();
    static readonly WorldSlot<IVideoAdService> provider = new();
    static readonly WorldSlot<float> announcerClipLength = new();

    public bool inTitleScreen;

    double lastAdTime;

    public static ADManager instance => current.Value!;

    public static IVideoAdService? Service { get => provider.Value; set => provider.Value = value; }

    /// <summary>Seconds of the announcer's last line before a break.</summary>
    public static float beforeAdAnnouncerClipLength { get => announcerClipLength.Value; set => announcerClipLength.Value = value; }

    /// <param name="complete">Called exactly once, with true, whether an advert was shown or not.</param>
    public void ShowAd(Action<bool> complete)
    {
        var now = SceneObject.World.Clock.RealTime;
        if (Service is not { IsReady: true } service || !inTitleScreen && now - lastAdTime <= MinInterval)
        {
            complete(true);
            return;
        }
        lastAdTime = now;
        Log.Info("Showing an ad");
        StartRoutine(_ShowAd(service, complete));
    }

    protected override void OnCreated() => current.Value = this;

    IEnumerator _ShowAd(IVideoAdService service, Action<bool> complete)
    {
        if (!inTitleScreen)
        {
            ShowMessageScript.self.ShowMessage("WE'LL BE RIGHT BACK AFTER THIS ...", MessageFrames);
            AudioManager.self.commentary.announcer.PlayBeforeCommercial();
            yield return Wait.Seconds(beforeAdAnnouncerClipLength + Pause);
        }
        service.Show();
        if (!inTitleScreen)
            yield return Wait.Seconds(Pause);
        yield return Wait.Until(() => !service.IsShowing);
        yield return Wait.Seconds(Pause);
        if (!inTitleScreen)
        {
            AudioManager.self.commentary.announcer.PlayAfterCommercial();
            MatchManager.instance.ResetPlay();
            MatchManager.instance.ChooseNewPlay();
        }
        complete(true);
    }
}
