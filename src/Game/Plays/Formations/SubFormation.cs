/*
 * Tells layouts of one base formation apart; both layout tables name a member in their
 * subFormation column.
 */
namespace ZentrikFootball;

public enum SubFormation
{
    None, Normal, Slot_Flex, Tight, Twin_TE, Twins, Y_Trips, Trips, Spread_5WR, Bunch_5WR, Normal_Y_Flex, Quads_Trio, Slot_Offset,
    Split_Offset, Trey, Trey_Open, Flex_Trips, Heavy, Twins_Over, Ace, Bunch, Slot, Spread_Flex, Trio, Big, Spread, Big_Twins,
    Trio_4WR, Wing_Trio_TE, Close, Twins_Flex, Close_Twins,
}
