namespace Quorvin.Model;

/// A board of a tournament.
public sealed class CompetitionRankingResponse
{
    List<CompetitionRankUser>? list;

    public List<CompetitionRankUser> topUsers = [];
    public List<CompetitionRankUser> aroundUsers = [];

    /// The top and those around the player, with an empty entry where ranks are left out between them.
    public List<CompetitionRankUser> OneListForRankUser => list ??= Join();

    List<CompetitionRankUser> Join()
    {
        if (aroundUsers.Count == 0) return [.. topUsers];
        if (!topUsers.Exists(top => aroundUsers.Exists(around => around.UserId == top.UserId)))
            return [.. topUsers, CompetitionRankUser.CreateEmpty(), .. aroundUsers];
        if (topUsers[^1].Rank > aroundUsers[^1].Rank) return [.. topUsers];
        return [.. topUsers.Where(top => top.Rank < aroundUsers[0].Rank), .. aroundUsers];
    }
}
