namespace ZentrikFootball;

/// <summary>What a play is good for. The computer files its plays by it.</summary>
public enum PlayConcept
{
    Inside_Run, Outside_Run, Reverse, Misdirection, Short_Pass, Mid_Pass, Deep_Pass, Hail_Mary, Screen_Pass, Play_Action,
    Man_Coverage, Man_Zone_Double, Cover_Two, Cover_Three, Cover_Four, Man_Blitz, Zone_Blitz, Kickoff, Kick_Return, Special_Teams,
    Inside_Run_With_Pulling_OL, Outside_Run_With_Pulling_OL, Misdirection_With_Pulling_OL, Clock_Control,
}
