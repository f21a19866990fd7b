namespace ZentrikFootball.Tests;

public sealed class PlayerRecordTests : IDisposable
{
    readonly World world = new();
    readonly PlayerCharacteristics player = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData("POS", "FB", "QB")]
    [InlineData("POS", " WR", "QB")]
    [InlineData("POS", "WR", "WR")]
    [InlineData("AGE", "5", "10")]
    [InlineData("AGE", "old", "10")]
    [InlineData("SALARY", "-3", "0")]
    [InlineData("SALARY", "12345678901", "0")]
    [InlineData("SKIN", "", "1")]
    [InlineData("VISOR", "7", "1")]
    [InlineData("Height", "74", "74")]
    [InlineData("Weight", null, "120")]
    [InlineData("DISCIPLINE", "50", "")]
    [InlineData("3", "50", "")]
    public void Any_text_leaves_a_number_inside_its_range(string name, string? text, string kept)
    {
        player.SetCharacteristic(name, text);
        Assert.Equal(kept, player.GetCharacteristic(name));
    }

    [Fact]
    public void Height_reads_in_feet_and_inches()
    {
        player.SetHeight(PlayerCharacteristics.ConvertHeightToInches("6", "2"));
        Assert.Equal(
            ("6", "2", "6' 2'"), (player.GetCharacteristic("FEET"), player.GetCharacteristic("INCHES"), player.GetFormattedHeight()));
        Assert.Equal("0", PlayerCharacteristics.ConvertHeightToInches("six", "2"));
    }

    [Fact]
    public void Edited_fields_are_remembered_until_they_are_cleared()
    {
        player.setAsEdited("AGE");
        player.setAsEdited("SKIN");
        Assert.Equal(["SKIN", "AGE"], player.getEditedFields());
        Assert.ThrowsAny<Exception>(() => player.setAsEdited("OVERALL"));
        player.setUnedited();
        Assert.Empty(player.getEditedFields());
    }

    [Fact]
    public void Grids_show_what_matters_at_a_position()
    {
        Assert.Equal((33, 14), (TeamAttributes.GetAttributeOrder("QB", true, true, true, true).Length,
            TeamAttributes.GetAttributeOrder("QB", false, false, false, false).Length));
        Assert.Equal(TeamAttributes.GetAttributeOrder(Position.WR), TeamAttributes.GetAttributeOrder(Position.SLT));
        Assert.Null(TeamAttributes.GetAttributeOrder(Position.None));
        Assert.Equal(Enumerable.Range(0, 17), TeamAttributes.GetAttributeOrder(Position.NT)!.Order());
        Assert.Equal("A+ A A B+ C+ C C D+ D+ D D F", string.Join(' ',
            new[] { 96, 95, 91, 90, 76, 75, 66, 65, 56, 55, 41, 40 }.Select(TeamAttributes.GetAttributeGradeFromNumber)));
    }
}
