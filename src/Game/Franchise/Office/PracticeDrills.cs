/*
 * Names the practice drills; each value indexes the saved point arrays, so order matters.
 */
namespace ZentrikFootball;

public enum PracticeDrills
{
    Passing, Rush_And_Ball_Security, Catch_And_Route_Running, Blocking,
    Tackling, Block_Shedding, Pass_Rushing, Pass_Coverage,
    Speed_And_Agility, Strength_And_Endurance, Film_Study, Special_Teams,
}
