namespace ZentrikFootball;

/// <summary>What a portrait shows. Numbers that follow each other look as different as they can.</summary>
/// <param name="Skin">1, the lightest, to 6.</param>
/// <param name="Haircut">An index of <see cref="FaceShapes.Haircuts"/>.</param>
/// <param name="Beard">An index of <see cref="FaceShapes.Beards"/>.</param>
/// <param name="Age">0 for players; coaches have 1 to 4.</param>
readonly record struct Face(int Skin, int Haircut, int Beard, int Variant, int Age)
{
    public static Face OfPlayer(int skin, int number)
    {
        var haircuts = FaceShapes.PlayerHaircuts;
        return new(skin, haircuts[number % haircuts.Length], FaceShapes.PlayerBeards[number / haircuts.Length], number * 7 + skin, 0);
    }

    /// <param name="isLight">Coaches come in two groups of skin.</param>
    public static Face OfCoach(bool isLight, int number, int ageGroup) => new(
        (isLight ? 1 : 4) + number % 3, FaceShapes.QuietHaircuts[number % FaceShapes.QuietHaircuts.Length], number / 11, number * 7,
        ageGroup + 1);
}
