using Quorvin.Match;
using Quorvin.Model;

namespace Quorvin.Network.Competition;

/// Starts a match of a tournament. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class CompetitionPlayballTask(int competitionId, ulong opponentUserId, int[] competitionChallengeTagIds)
    : ApiTask<CompetitionPlayballTask.ResWithMatchDetailOrder>(Post, $"/competitions/{competitionId}/matches/{opponentUserId}/playball")
{
    public sealed class ResWithMatchDetailOrder
    {
        public MatchDetailOrder? order;
    }

    /// Without it the match must not start.
    public MatchDetailOrder? DetailOrder => Answer?.order;

    protected override void PrepareRequest() => AddRequestBody("competition_challenge_tag_ids", competitionChallengeTagIds);

    protected override void UpdateModel()
    {
        if (DetailOrder != null) DetailOrder.matchType = MatchCommon.MatchType.Competition;
    }

    /// From the answer that was kept when a match broke off.
    public static bool TryParseOrderForMatchRestore(string response, out MatchDetailOrder? order)
    {
        try { order = GameJson.Read<ResWithMatchDetailOrder>(response)?.order; }
        catch (Exception) { order = null; }
        return order != null;
    }
}
