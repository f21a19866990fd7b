namespace ZentrikFootball;

/// <summary>A provider of full-screen video adverts. It is configured before it is given to <see cref="ADManager"/>.</summary>
public interface IVideoAdService
{
    bool IsReady { get; }

    bool IsShowing { get; }

    void Show();
}
