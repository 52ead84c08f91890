/*
 * Loads the opponents on offer and marks their orders as belonging to a ranking match.
 */
using Quorvin.Match;
using Quorvin.Model;

namespace Quorvin.Network;

/// The opponents to choose from.
public class RankingMatchTask(uint rankingId, bool isRematchMaking) : ApiTask<RankingMatches>(Get, $"/rankings/{rankingId}/matches")
{
    public RankingMatches? RankingMatches => Answer;

    protected override void PrepareRequest() => AddRequestBody("isRematchMaking", isRematchMaking);

    protected override void UpdateModel()
    {
        // A missing answer or list counts as empty, and matches without an order are skipped.
        foreach (var match in Answer?.rankingMatches ?? [])
            if (match.order != null) match.order.matchType = MatchCommon.MatchType.RankingMatch;
    }
}
