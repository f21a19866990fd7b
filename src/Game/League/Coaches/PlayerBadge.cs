namespace ZentrikFootball;

/// <summary>A trait that a player can show.</summary>
public sealed record PlayerBadge(int badgeID, string title, string description)
{
    /// <summary>Drawn on first use.</summary>
    public Sprite? icon => World.Current.Assets.Get<Sprite>($"player badges/{badgeID}");
}
