using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball.Workbench;

/// <summary>Makes up the 53 players of a club: as strong in each group as the club's line in the table of strengths says.</summary>
static class RosterMaker
{
    const string Header =
        "INDEX,FIRST,LAST,SKIN,NUMBER,Height,Weight,POS,SPEED,TLKBRK,FUMBLE,CATCH,BLKING,THRACC,KCKPWR,KCKACC,BLKBRK,TACKLE,"
        + "THRPWR,FITNESS,AWARE,AGIL,COVER,HITPWR,ENDUR,VISOR,SLEEVES,BANDS,WRAPS,AGE,POTENTIAL,YRS_CONTRACT,SALARY,PORTRAIT,DISCIPLINE";

    /// <summary>
    /// In the order that new depth charts expect: position and distance to the club's level. Starters come first, then everybody
    /// else; the second tight end stands among the others.
    /// </summary>
    static readonly (string Position, int Distance)[] places =
    [
        ("QB", 1), ("RB", 1), ("RB", -5), ("WR", 3), ("WR", 1), ("WR", -1), ("WR", -6), ("WR", -8), ("TE", 0),
        ("OL", 2), ("OL", 0), ("OL", 1), ("OL", -1), ("OL", 0), ("DL", 1), ("DL", 0), ("DL", -1), ("DL", 2),
        ("LB", 1), ("LB", 0), ("LB", -1), ("LB", 1), ("DB", 2), ("DB", 0), ("DB", 1), ("DB", 0), ("DB", -4), ("DB", -7),
        ("K", 0), ("P", 0),
        ("QB", -11), ("QB", -19), ("RB", -9), ("RB", -14), ("WR", -12), ("TE", -7), ("WR", -16), ("TE", -14),
        ("OL", -9), ("OL", -13), ("DL", -8), ("DL", -11), ("DL", -15), ("LB", -9), ("LB", -12), ("LB", -16), ("DB", -13),
        ("K", -14), ("P", -14), ("OL", -17), ("LB", -18), ("DB", -17), ("WR", -18),
    ];

    /// <summary>Reserves are alike everywhere: a great club could not pay great ones too.</summary>
    const int ReservesLevel = 80;

    static Rng Random => World.Current.Random;

    public static string Make(TableRow club, HashSet<string> people)
    {
        var lines = new List<string> { Header };
        var numbers = new HashSet<int>();
        var faces = new HashSet<(int, int)>();
        foreach (var (slot, (position, distance)) in places.Index())
        {
            var player = Draw(position, PlayerCreateType.FREE_AGENT).MinBy(static candidate => candidate.GetOverallRating())!;
            while (!people.Add($"{player.FIRSTNAME} {player.LASTNAME}"))
                (player.FIRSTNAME, player.LASTNAME) = (PlayerCreator.GetRandomFirstName(), PlayerCreator.GetRandomLastName());
            while (!numbers.Add(player[NUMBER]))
                player.SetJerseyNumber(DrawNumber(position));
            while (!faces.Add((player[SKIN], player[PORTRAIT])))
                player.Set(PORTRAIT, Random.Int(0, PortraitManager.NUMBER_OF_PLAYER_PORTRAITS_PER_SKIN_TYPE));
            var isReserve = distance < -1;
            var isStar = !isReserve && Random.Chance(6);
            var level = isReserve ? ReservesLevel : club.Int("level") + club.Int(position);
            Train(player, level + distance + (isStar ? Random.Between(7, 12) : Random.Between(-4, 2)));
            Age(player, club.Int("age"));
            lines.Add(Write(slot, player));
        }
        return string.Join('\n', lines) + '\n';
    }

    /// <summary>Puts the player on the line between himself and a star of his position, where he is as good as he should be.</summary>
    static void Train(PlayerCharacteristics player, int overall)
    {
        var star = Draw(player.GetPosition()!, PlayerCreateType.SUPERSTAR).MaxBy(static candidate => candidate.GetOverallRating())!;
        var ratings = Enumerable.Range((int)SPEED, ENDUR - SPEED + 1).Select(static rating => (PlayerCharacteristic)rating)
            .Select(rating => (rating, from: player[rating], to: star[rating])).ToList();
        var best = Enumerable.Range(-15, 80).Select(static step => step / 50f).MinBy(share => Math.Abs(overall - RatedAt(share)));
        RatedAt(best);

        int RatedAt(float share)
        {
            foreach (var (rating, from, to) in ratings)
                player.Set(rating, (int)(from + (to - from) * share));
            return player.GetOverallRating();
        }
    }

    /// <summary>Several, as the arms of passers and the legs of kickers are drawn alike for stars and others.</summary>
    static List<PlayerCharacteristics> Draw(string position, PlayerCreateType type) =>
        [.. Enumerable.Range(0, 8).Select(_ => PlayerCreator.instance.CreatePlayer(position, type))];

    /// <summary>Most are near the club's usual age; whoever is young can become better than he is.</summary>
    static void Age(PlayerCharacteristics player, int usual)
    {
        var age = Math.Clamp(usual + Random.Between(-4, 4) + Random.Between(-2, 4), 21, 38);
        player.Set(AGE, age);
        player.Set(POTENTIAL, Math.Clamp(player.GetOverallRating() + (28 - age) * 2 + Random.Between(-4, 8), 65, 99));
        player.Set(YRS_CONTRACT, Random.Between(1, 5));
        player.Set(SALARY, 500_000);
    }

    static int DrawNumber(string position) => PlayerCreator.instance.CreatePlayer(position, PlayerCreateType.FREE_AGENT)[NUMBER];

    static string Write(int slot, PlayerCharacteristics player) => string.Join(
        ',', Enum.GetValues<PlayerCharacteristic>().Select(cell => cell switch
    {
        FIRST => player.FIRSTNAME,
        LAST => player.LASTNAME,
        POS => player.GetPosition(),
        _ => $"{player[cell]}",
    }).Prepend($"{slot}"));
}
