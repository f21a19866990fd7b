/*
 * Places both teams around a ball whose position is fixed when the object is made. AddOffense and
 * AddDefense turn a play's formation into places on the field, and Add builds, poses and dresses
 * one player for each slot. The uniform set passed in must already have a uniform locked in, since
 * Add asks for the locked pieces.
 */
namespace ZentrikFootball;

/// <summary>Two teams in their stances before the snap. Nothing moves but their breath.</summary>
public sealed class Lineup
{
    /// <summary>Names of the movements, by <see cref="StanceAnimation"/>.</summary>
    static readonly string[] stances =
        ["lineman", "under-center", "receiver", "linebacker", "kicker", "defensive-back", "holder", "shotgun", "running-back"];

    /// <summary>
    /// The slot in a formation, not a number on the roster.
    /// </summary>
    const int Quarterback = 5;

    readonly float ballOn, ballOnHash;

    /// <param name="ballOn">The line of scrimmage.</param>
    /// <param name="ballOnHash">How far to the right of the middle the ball lies.</param>
    public Lineup(float ballOn, float ballOnHash) => (this.ballOn, this.ballOnHash) = (ballOn, ballOnHash);

    public void AddOffense(PlayDataOff play, TeamAttributes roster, UniformSet uniforms, UniformAssetType side)
    {
        var formation = play.GetFormation();
        for (var i = 0; i < formation.GetPositions().Length; i++)
        {
            var place = new Vector3(formation.GetXLocations()[i] * .5f + ballOnHash, 0, formation.GetZLocations()[i] * .5f + ballOn - .3f);
            // Takes back the .3 by which the others stand off the ball and moves him slightly to
            // the right. With the ball on 10 and a location of -2 he stands at 9, where another
            // player would be at 8.7.
            if (i == Quarterback)
                place += new Vector3(.05f, 0, .3f);
            Add(formation, i, place, FieldObjectsManager.OFFENSE_TOWARDS_LOS_QUATERNION, roster, uniforms, side);
        }
    }

    /// <param name="against">The defence shifts with the offence's formation.</param>
    public void AddDefense(PlayDataDef play, PlayDataOff against, TeamAttributes roster, UniformSet uniforms, UniformAssetType side)
    {
        const float DeepestPlace = 52.5f;
        var formation = play.GetFormation();
        var shift = against.GetFormation().GetDefensiveFormationVariation();
        for (var i = 0; i < formation.GetPositions().Length; i++)
        {
            // Near the far end the deepest defenders are held at the limit: with the ball on 48, a
            // location of 12 would give 54.4 and becomes 52.5. Those in front keep their places,
            // so the depth of the formation shrinks.
            var z = System.MathF.Min(formation.GetZLocations(shift)[i] * .5f + ballOn + .4f, DeepestPlace);
            Add(formation, i, new(formation.GetXLocations(shift)[i] * .5f + ballOnHash, 0, z), FieldObjectsManager.DEFENSE_TOWARDS_LOS_QUATERNION, roster, uniforms, side);
        }
    }

    static void Add(
        FormationPositions formation, int slot, Vector3 place, Quaternion facing, TeamAttributes roster, UniformSet uniforms, UniformAssetType side)
    {
        // The formation names a roster index for each slot, and that index finds name, weight and
        // clothes alike.
        var man = formation.GetPlayers(side == UniformAssetType.USER)[slot];
        var model = PlayerModel.Build($"{roster.lastName[man]}", null);
        model.Transform.Place(place, facing);
        // The stance is used as a position in the list of names, so the order of that list must
        // match the enum.
        model.Add<StillPose>().Take(stances[formation.GetStances()[slot]], World.Current.EffectsRandom.Float(0, 3));
        model.Get<BodyRig>()!.Build = Physique.Of(roster.weight[man]);
        model.SetUniform(
            uniforms, uniforms.GetUniformConfig(uniforms.GetLockedInUniform()),
            uniforms.GetLockedInUniformPiece(UniformPiece.Helmets), uniforms.GetLockedInUniformPiece(UniformPiece.Pants));
        roster.Dress(man, model, uniforms, side);
    }
}
