namespace ZentrikFootball;

/// <summary>One of the 22 on the field: who he is today and how well he plays.</summary>
public sealed class PlayerAI : Component
{
    /// <summary>The visible body, and what dresses it.</summary>
    public Transform playerTrans = null!;
    public UniformManager uniManager = null!;

    /// <summary>What others run into.</summary>
    public CapsuleCollider capCollider = null!;

    public int tackleBreaking, fumbling, catching, blocking, throwingAccuracy, throwingPower, kickingPower, kickingAccuracy;
    public int blockBreaking, tackling, fitness, awareness, agility, coverage, hitPower, endurance, discipline;
    public int height, weight;
    public int number;

    /// <summary>His slot in the arrays of his team's roster.</summary>
    public int indexOnTeam;
    public string firstName = "", lastName = "", playerName = "";
    public Position playerPosition;
    public bool onUserTeam;
    public float fatigue;

    /// <summary>How fast his movements play, and with them he runs.</summary>
    public float speed, savedSpeed;
}
