namespace Quorvin.Model;

/// The player's best tournament, if there is one.
public sealed class GloriousHistoryResponse
{
    public CompetitionGloriousHistory? gloriousHistory;
}
