using Quorvin.Match.Data;

namespace Quorvin.Match.AtBatDrama;

/// How well things go for batter and pitcher: below 0 she has reason to worry, above 0 to be confident.
readonly record struct Ease(int OfBatter, int OfPitcher)
{
    /// Before the next pitch.
    public static Ease Now => Of(Context.AtBat.AfterGameSituation, HalfNow?.Runs ?? 0);

    /// Before a play whose result is known to the scripts, but not shown yet.
    public static Ease Before(IUsableAtBat atBat) => Of(atBat.BeforeGameSituation!, (HalfNow?.Runs ?? 0) - atBat.Point());

    static Data.Inning? HalfNow =>
        Context.Sequence?.Data.GetCurrentHalfInning() is { } half && half.IsPlayerTurn == Context.AtBat.IsPlayerTurn ? half : null;

    /// <param name="runs">Runs of this half. They encourage the batter.</param>
    static Ease Of(GameSituation now, int runs)
    {
        bool isOwn = Context.AtBat.IsPlayerTurn;
        // Before the first batter of a half, the situation is still that of the other side's half.
        if (now.isPlayerTurn != isOwn) now = new(isOwn) { playerScore = now.playerScore, rivalScore = now.rivalScore };
        int lead = now.OffenceScore.CompareTo(now.DefenseScore);
        // A pitcher is worried by runners in scoring position, more so if they could take the lead away, by runs she has allowed,
        // and when she is tired.
        bool isTired = Context.AtBat.Pitcher.LuaModel is { } pitcher && pitcher.PercentageOfStamina() < Pitcher.Tired;
        return new(lead + (runs > 0 ? 1 : 0),
            -lead - (now.baseSituation.IsScoringArea || runs > 0 ? 1 : 0) - (now.IsOffenceReversalChance ? 1 : 0) - (isTired ? 1 : 0));
    }
}
