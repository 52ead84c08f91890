using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.AtBatDrama;

/// How things go for the two who face each other: below 0 she has reason to worry, above to be sure of herself.
readonly record struct Ease(int OfBatter, int OfPitcher)
{
    /// Before the next pitch.
    public static Ease Now => Of(Context.AtBat.AfterGameSituation, HalfNow?.Runs ?? 0);

    /// Before a play that has been decided, but not seen.
    public static Ease Before(IUsableAtBat atBat) => Of(atBat.BeforeGameSituation!, (HalfNow?.Runs ?? 0) - atBat.Point());

    static Data.Inning? HalfNow =>
        Context.Sequence?.Data.GetCurrentHalfInning() is { } half && half.IsPlayerTurn == Context.AtBat.IsPlayerTurn ? half : null;

    /// <param name="runs">Of this half. Those that her side has just made give a batter heart.</param>
    static Ease Of(GameSituation now, int runs)
    {
        bool isOwn = Context.AtBat.IsPlayerTurn;
        // Before the first batter of a half that is still the end of the last one, which the other side has played.
        if (now.isPlayerTurn != isOwn) now = new(isOwn) { playerScore = now.playerScore, rivalScore = now.rivalScore };
        int lead = now.OffenceScore.CompareTo(now.DefenseScore);
        // Runners who could score worry a pitcher, the more if they could take the lead away, and so do runs that have come in against her, and tired arms.
        bool isTired = Context.AtBat.Pitcher.LuaModel is { } pitcher && pitcher.PercentageOfStamina() < OrderOffer.Tired;
        return new(lead + (runs > 0 ? 1 : 0),
            -lead - (now.baseSituation.IsScoringArea || runs > 0 ? 1 : 0) - (now.IsOffenceReversalChance ? 1 : 0) - (isTired ? 1 : 0));
    }
}
