/*
 * Posts the start of a match in one slot of a ranking and offers the RankingMatch from the answer,
 * from which RankingMode.Begin fills in an opponent not known before.
 */
using Quorvin.Match;
using Quorvin.Model;

namespace Quorvin.Network;

/// Starts a ranking match. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class RankingMatchPlayballTask(uint rankingId, MatchSlot slot, MatchCommon.RankingTicketType ticketType, int difficultyId)
    : ApiTask<RankingMatchPlayballTask.ResponseData>(Post, $"/rankings/{rankingId}/matches/{(int)slot}/playball")
{
    public sealed class ResponseData
    {
        public RankingMatch? rankingMatch;
    }

    /// <summary>
    /// Null without an answer or without a match in it; Begin then leaves the match argument's
    /// opponent alone.
    /// </summary>
    public RankingMatch? RankingMatch => Answer?.rankingMatch;

    protected override void PrepareRequest()
    {
        AddRequestBody("ticket_type", (int)ticketType);
        AddRequestBody("difficulty_id", difficultyId);
    }

    protected override void UpdateModel() => MarketingService.TrackEvent(MarketingDefine.TrackEvent.PlayRankingMatch);
}
