namespace Quorvin.Scene.Stair;

/// How many more victories count in a chapter today.
public sealed class ChapterLimitInformation : Component
{
    [Layout] readonly Text remainsCount = null!;

    public void Set(EventLimit? limit)
    {
        Object.Active = limit is { limitExistence: true };
        remainsCount.Value = $"{limit?.remainingWinCount}";
    }
}
