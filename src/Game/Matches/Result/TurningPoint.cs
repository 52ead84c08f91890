using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// Where a match was lost.
public static class TurningPoint
{
    /// Where the rivals scored most. Of equal innings it is the one in which they went ahead for good.
    static Inning? Of(Game match) => match.innings.Where(half => !half.isPlayerTurn && half.IsOffenceScored)
        .MaxBy(half => (half.Runs, !half.IsPlayerLosingAtStart && half.EndSituation!.IsPlayerLosing, half.number));

    /// "Inning 7 hurt us: 3 runs." Empty when nobody has scored.
    public static string WordsFor(Game match) => Of(match) is { } half ? Localize.I.Format("MatchResultLostTurn", half.number, half.Runs) : "";

    /// By how much it has raised its side's chance to win.
    public static double WorthOf(IUsableAtBat atBat)
    {
        int half = new Match.AtBatDrama.Inning(atBat.InningNumber, atBat.TopFlag).HalfIndex;
        return new MatchMoment(atBat.AfterGameSituation, half).Chance - new MatchMoment(atBat.BeforeGameSituation!, half).Chance;
    }
}
