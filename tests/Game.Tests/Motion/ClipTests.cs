namespace ZentrikFootball.Tests;

public class ClipTests
{
    static readonly MotionLibrary library = MotionLibrary.Of(Path.Combine(AppContext.BaseDirectory, "content", "motion"));

    [Fact]
    public void No_movement_asks_of_a_body_what_no_body_can_do()
    {
        library.Prepare();
        var findings = new List<Finding>();
        ClipChecks.Run(library, findings);
        Assert.Empty(findings);
    }

    [Fact]
    public void Clips_keep_what_the_rules_count_on()
    {
        var findings = new List<Finding>();
        ClipContract.Check(library, findings);
        Assert.Empty(findings);
    }
}
