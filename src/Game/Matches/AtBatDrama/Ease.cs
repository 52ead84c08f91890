using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.AtBatDrama;

/// How things go for the two who face each other: below 0 she has reason to worry, above to be sure of herself.
static class Ease
{
    /// Before the first batter of a half that is still the end of the last one, which the other side has played.
    static Data.GameSituation Now => Context.AtBat.AfterGameSituation is var now && now.isPlayerTurn == Context.AtBat.IsPlayerTurn ? now
        : new(Context.AtBat.IsPlayerTurn) { playerScore = now.playerScore, rivalScore = now.rivalScore };

    static int Lead => Now.OffenceScore.CompareTo(Now.DefenseScore);

    static bool HasScored => Context.Sequence?.Data.GetCurrentHalfInning() is { Runs: > 0 };

    /// Runs that her side has just made give her heart.
    public static int OfBatter => Lead + (HasScored ? 1 : 0);

    /// Runners who could score worry her, the more if they could take the lead away, and so do runs that have come in against her in this half, and tired arms.
    public static int OfPitcher => -Lead - (Now.baseSituation.IsScoringArea || HasScored ? 1 : 0)
        - (Now.IsOffenceReversalChance ? 1 : 0)
        - (Context.AtBat.Pitcher.LuaModel is { } pitcher && pitcher.PercentageOfStamina() < OrderOffer.Tired ? 1 : 0);
}
