namespace Quorvin.Match.Data;

/// The ids of order groups in the table Tactic. Each group contains the levels of one order. The scripts list them in
/// tactics.lua.
public static class TacticGroup
{
    public const int TrustPlayers = 1000;

    public const int SwingForContact = 2110, SwingForPower = 2120, LongLook = 2130, Bunt = 2140, HitAndRun = 2150, LiftDeep = 2160;
    public const int Steal = 2210, RunHard = 2220;
    public const int PitchToContact = 2310, Overpower = 2320, BreakingBalls = 2330, IntentionalWalk = 2350, PickOffThrow = 2360;
    public const int DoublePlayDepth = 2410, InfieldIn = 2420, PlayDeep = 2430, WatchRunners = 2440;
    public const int PinchHitter = 2510, PinchRunner = 2520, Relief = 2530;
    public const int Huddle = 2610, ScratchNose = 2620;
}
