/*
 * Tells which unit and situation a play set is for; ReadSet takes it from the formationType
 * column.
 */
namespace ZentrikFootball;

public enum FormationType
{
    Offense, Defense, OffSpecial, DefSpecial, KickBlock, PuntReturn, Kickoff, KickReturn, KickReturnOnside,
}
