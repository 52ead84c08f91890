namespace Quorvin.Model;

/// Points earned in a chapter bring it.
/// <param name="requireTotalPoints">Those that were still ahead.</param>
public record ChapterPointRoute(ChapterState chapter, List<int> requireTotalPoints)
{
    /// The next; 0 when all were reached since.
    public int RequireTotalPoint() => requireTotalPoints.Find(required => required > chapter.totalPoint);

    public bool ExistsPointReward() => RequireTotalPoint() != 0;
}
