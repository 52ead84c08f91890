namespace Quorvin.LocalServer;

/// What the match that has begun is worth.
public sealed class CompetitionDuel
{
    public long startedAt;
    public int matches; // of the day that it takes
    public int atWin, atLoss;
    public bool challenge; // of a school of the country's classes
    public CompetitionGloriousHistory.GloriousMatchOpponent rival = new();
}
