namespace ZentrikFootball;

/// <summary>What the pre-snap adjustments ask about a side.</summary>
static class PreSnapSides
{
    extension(MatchSide side)
    {
        /// <summary>Player one gives orders in every mode, player two only in a match between two.</summary>
        public bool HasUser => side.IsUser || Game.IsPlayerVsPlayer;

        public Player Owner => side.IsUser ? Player.One : Player.Two;

        public GUI_PrePlayWindow Window => side.IsUser ? GUIManager.instance.prePlayWindow : GUIManager.instance.prePlayWindowP2;

        public IEnumerable<PlayerAI> Receivers => side.Eleven.Skip(Slot.FirstEligible);

        /// <summary>The players whose place in the formation is one of these positions, in slot order.</summary>
        public List<PlayerAI> At(params Position[] positions) =>
            side.Eleven.FindAll(player => positions.Contains(player.formationPosition));
    }
}
