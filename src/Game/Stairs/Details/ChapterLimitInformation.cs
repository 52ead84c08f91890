namespace Quorvin.Scene.Stair;

/// How many more wins of a chapter count today.
public sealed class ChapterLimitInformation : Component
{
    [Layout] readonly Text remainsCount = null!;

    public void Set(EventLimit? limit)
    {
        Object.Active = limit is { limitExistence: true };
        remainsCount.Value = $"{limit?.remainingWinCount}";
    }
}
