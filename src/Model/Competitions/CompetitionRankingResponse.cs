namespace Quorvin.Model;

/// A board of a tournament.
public sealed class CompetitionRankingResponse
{
    List<CompetitionRankUser>? list;

    public List<CompetitionRankUser> topUsers = [];
    public List<CompetitionRankUser> aroundUsers = [];

    /// The top and those around the player, with an empty entry where ranks are left out between them.
    public List<CompetitionRankUser> OneListForRankUser => list ??= Join();

    // Schools that are level share a rank, so only their numbers tell them apart.
    List<CompetitionRankUser> Join()
    {
        var further = aroundUsers.ExceptBy(topUsers.Select(top => top.UserId), around => around.UserId).ToList();
        bool isGap = further.Count > 0 && further[0].Rank > topUsers.Count + 1;
        return isGap ? [.. topUsers, new(), .. further] : [.. topUsers, .. further];
    }
}
