using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// Where a match was lost.
public static class TurningPoint
{
    /// The run of the rivals that has cost most of the chance to win.
    public static IUsableAtBat? Of(Game match) => match.innings.Where(half => !half.isPlayerTurn).SelectMany(half => half.atBats)
        .Where(atBat => atBat.IsOffenceScored()).MaxBy(WorthOf);

    /// "It turned in inning 7, with Hanada at bat." Empty when nobody has scored.
    public static string WordsFor(Game match) =>
        Of(match) is { } atBat ? Localize.I.Format("MatchResultLostTurn", atBat.InningNumber, atBat.Batter.LastName) : "";

    /// By how much it has raised its side's chance to win.
    public static double WorthOf(IUsableAtBat atBat)
    {
        int half = new Match.AtBatDrama.Inning(atBat.InningNumber, atBat.TopFlag).HalfIndex;
        return new MatchMoment(atBat.AfterGameSituation, half).Chance - new MatchMoment(atBat.BeforeGameSituation!, half).Chance;
    }
}
