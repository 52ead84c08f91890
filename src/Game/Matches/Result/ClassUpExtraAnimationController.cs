namespace Quorvin.Scene.MatchResult;

/// The newspaper that reports how the school has risen in a tournament.
public sealed partial class ClassUpExtraAnimationController
{
    /// What a player can be in it for.
    public enum CharacterTitleType { Hit, HomeRun, Rbi, StrikeOut, Era }
}
