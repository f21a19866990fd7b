namespace ZentrikFootball;

/// <summary>One place of a playoff bracket: the seed that will stand there and, once it is known, the team with its score.</summary>
public sealed class PlayoffSlot
{
    /// <summary>In tiers 2 and 3, the place of the last team of the tier above, which defends its place.</summary>
    public const int DefenderSlot = 13;

    readonly FranchiseLeague league;
    readonly Layout slot;
    readonly TeamPlate plate;
    readonly Label teamName;
    readonly Label seedInfo;
    readonly Label score;

    public PlayoffSlot(FranchiseLeague league, Layout parent, float x, float y, float width, float height)
    {
        this.league = league;
        slot = parent.Area(x, y, width, height, "playoff slot");
        var left = height * 1.2f;
        plate = new(slot, 0, 0, left, height);
        teamName = slot.Text(left + 14, height / 2, width - left - 90, "", TextStyle.Heading);
        seedInfo = slot.Text(left + 14, height / 2, width - left - 90, "", TextStyle.Heading);
        score = slot.Text(width - 76, height / 2, 60, "", TextStyle.Heading, Align.Right);
    }

    /// <summary>Before the teams are known. Places that are filled by winners stay empty.</summary>
    /// <param name="index">A place of the first round, or <see cref="DefenderSlot"/>.</param>
    public void SetDefaultDisplay(int index, int tier)
    {
        plate.Show(Fixture.Undecided);
        teamName.Text = seedInfo.Text = score.Text = "";
        var seeds = Playoffs.SeedsOf(tier);
        if (index < seeds.Length)
            SetSeedText(tier, seeds[index]);
        else if (index == DefenderSlot && tier > 1)
            SetSeedText(tier - 1, league.Data.teamsPerTier);
    }

    public void SetSeedText(int tier, int seed)
    {
        seedInfo.Text = $"SEED {seed}";
        plate.Show(HubArt.TierLogo(tier), Palette.DarkBlue);
    }

    public void SetInfo(int teamIndex)
    {
        plate.Show(teamIndex);
        seedInfo.Text = "";
        teamName.Show(HubText.Abbreviation(teamIndex), teamIndex == league.UserTeam ? Palette.Yellow : Color.White);
        score.Show("-", Color.White);
    }

    public void SetScore(int points, bool won) => score.Show($"{points}", won ? Palette.Green : Color.White);

    public void HideSlot() => slot.SceneObject.SetActive(false);

    public void ShowSlot() => slot.SceneObject.SetActive(true);
}
