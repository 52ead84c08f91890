namespace Quorvin.Model;

/// The item is a reward for points in a chapter.
/// <param name="requireTotalPoints">The remaining targets when the server answered.</param>
public record ChapterPointRoute(ChapterState chapter, List<int> requireTotalPoints)
{
    /// The next target; 0 when all were reached in the meantime.
    public int RequireTotalPoint() => requireTotalPoints.Find(required => required > chapter.totalPoint);

    public bool ExistsPointReward() => RequireTotalPoint() != 0;
}
