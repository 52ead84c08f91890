namespace Quorvin.Scene.MatchSetting;

/// The conditions of the player's own rule. The match stops if all "And" conditions are true, or any "Or" condition.
[Flags]
public enum FullStopTiming
{
    EntrustToPlayer = 1, // no condition: the team decides everything itself
    ScoringAreaAnd = 2,
    LeadOfRunnerAnd = 4,
    FullBasesAnd = 8,
    Inning8And = 16,
    LeadTo3And = 32,
    PlayerStopAnd = 64,
    ScoringAreaOr = 128,
    LeadOfRunnerOr = 256,
    FullBasesOr = 512,
    Inning8Or = 1024,
    LeadTo3Or = 2048,
    PlayerStopOr = 4096,
    TacticArtCanBeActivated = 8192,
}
