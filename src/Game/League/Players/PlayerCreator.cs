namespace ZentrikFootball;

/// <summary>Generates players for draft classes and free agency.</summary>
public sealed class PlayerCreator : SingletonBehaviour<PlayerCreator>
{
    /// <param name="position">A group such as "QB".</param>
    public PlayerCharacteristics CreatePlayer(string position, PlayerCreateType type)
    {
        var isSuperstar = type switch
        {
            PlayerCreateType.DRAFT => World.Current.Random.Between(0, 999) <= 14,
            PlayerCreateType.FREE_AGENT => World.Current.Random.Between(0, 99) == 0,
            _ => false,
        };
        var player = new PlayerCharacteristics { FIRSTNAME = GetRandomFirstName(), LASTNAME = GetRandomLastName() };
        player.Set(PlayerCharacteristic.AGE, GetAge(type, isSuperstar));
        player.SetPosition(position);
        if (isSuperstar)
            type = PlayerCreateType.SUPERSTAR;
        foreach (var number in NewPlayerNumber.All)
        {
            var value = number.Draw(position);
            player.Set(number.What, number.IsScaled ? GetModifiedValue(type, value) : value);
        }
        if (type == PlayerCreateType.SUPERSTAR)
            player.Set(PlayerCharacteristic.POTENTIAL, World.Current.Random.Between(85, 99));
        return player;
    }

    /// <summary>A rating as good as such a player has it.</summary>
    public static int GetModifiedValue(PlayerCreateType type, int value) => type switch
    {
        PlayerCreateType.DRAFT or PlayerCreateType.FREE_AGENT => (int)(value * World.Current.Random.Float(.7f, .95f)),
        _ => Math.Clamp((int)(value * 1.05), 0, 99),
    };

    public static int GetAge(PlayerCreateType type, bool isSuperstar) => type switch
    {
        PlayerCreateType.DRAFT => World.Current.Random.Between(20, 22),
        PlayerCreateType.FREE_AGENT => World.Current.Random.Between(isSuperstar ? 28 : 22, 31),
        _ => World.Current.Random.Between(24, 27),
    };

    public static string GetRandomFirstName() => NameBanks.DrawFirst();

    public static string GetRandomLastName() => NameBanks.DrawLast();
}
