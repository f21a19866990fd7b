namespace ZentrikFootball;

public enum CameraType
{
    /// <summary>The broadcast view from behind the play.</summary>
    Normal,

    /// <summary>High up on the sideline.</summary>
    Coach,

    /// <summary>Travelling along the stadium's pan path.</summary>
    Pan,

    /// <summary>Swinging round to the other end after a turnover.</summary>
    Flip,
}
