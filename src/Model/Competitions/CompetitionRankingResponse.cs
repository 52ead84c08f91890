namespace Quorvin.Model;

/// A table of a tournament.
public sealed class CompetitionRankingResponse
{
    List<CompetitionRankUser>? list;

    public List<CompetitionRankUser> topUsers = [];
    public List<CompetitionRankUser> aroundUsers = [];

    /// The top ranks and those around the player, with an empty entry for omitted ranks.
    public List<CompetitionRankUser> OneListForRankUser => list ??= Join();

    // Schools with equal points share a rank, so they are identified by their ids.
    List<CompetitionRankUser> Join()
    {
        var further = aroundUsers.ExceptBy(topUsers.Select(top => top.UserId), around => around.UserId).ToList();
        bool isGap = further.Count > 0 && further[0].Rank > topUsers.Count + 1;
        return isGap ? [.. topUsers, new(), .. further] : [.. topUsers, .. further];
    }
}
