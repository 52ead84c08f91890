namespace Quorvin.LocalServer;

/// What the match that has begun is worth.
public sealed class CompetitionDuel
{
    public long startedAt;
    public int matches; // of the day that it takes
    public int atWin, atLoss;
    public CompetitionGloriousHistory.GloriousMatchOpponent rival = new();
}
