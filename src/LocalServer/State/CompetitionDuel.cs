namespace Quorvin.LocalServer;

/// The value of the current tournament match.
public sealed class CompetitionDuel
{
    public long startedAt;
    public int matches; // how many of the day's matches it counts as
    public int atWin, atLoss;
    public bool challenge; // against a school from the national classes
    public CompetitionGloriousHistory.GloriousMatchOpponent rival = new();
}
