namespace ZentrikFootball;

public enum PlayEndType { OOB, Tackle, Touchdown, Incomplete, MadeFG, Safety, QBSlide, Penalty, OOB_In_Endzone, MissedFG }
