using System;

namespace ZentrikFootball;

/// <summary>A provider of adverts that are placed in the 3D scene.</summary>
public interface IInGameAdService
{
    void SetCredentials(string appID, string appKey);

    /// <summary>Asks the platform whether the user allows tracking; the answer may come later.</summary>
    void RequestTrackingConsent(Action<bool> answered);

    void SetConsent(bool isGiven);
}
