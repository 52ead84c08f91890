/*
 * Loads a single record for the caller to read and changes nothing in the player's model.
 */
namespace Quorvin.Network.Competition;

/// The player's best tournament.
public class CompetitionGloriousHistoryTask() : ApiTask<CompetitionGloriousHistoryTask.GloriousHistoryResponse>(Get, "/competition/champions/glorious_history")
{
    public sealed class GloriousHistoryResponse
    {
        public CompetitionGloriousHistory? gloriousHistory;
    }

    /// <summary>
    /// Null both without an answer and when the answer holds no record.
    /// </summary>
    public CompetitionGloriousHistory? GloriousHistory => Answer?.gloriousHistory;
}
