namespace ZentrikFootball;

/// <summary>Starts an in-game advertising service, when the scene gives it one, and passes the user's tracking consent on.</summary>
public sealed class InGameAdsManager : Component
{
    public IInGameAdService? adsSource;
    public string appID = "", appKey = "";

    protected override void OnFirstFrame()
    {
        adsSource?.SetCredentials(appID, appKey);
        adsSource?.RequestTrackingConsent(adsSource.SetConsent);
    }
}
