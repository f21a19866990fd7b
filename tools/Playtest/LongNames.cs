namespace ZentrikFootball.Playtest;

/// <summary>Names as long as the team editor allows, which every window has to show.</summary>
static class LongNames
{
    public static void GiveToClubs()
    {
        for (var index = 0; index < TeamAssetManager.NUMBER_OF_BASE_TEAMS; index++)
        {
            var club = SavedGameManager.self.LoadTeamCharacteristics(index);
            club.SetCity("Northumberland Beach");
            club.SetName("Mountaineering Goats");
            SavedGameManager.self.SaveTeamCharacteristics(club);
        }
    }
}
