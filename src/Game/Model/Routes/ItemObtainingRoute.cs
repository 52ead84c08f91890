/*
 * Caches item sources by chapter and opens them as the player advances, until the cache expires.
 */
namespace Quorvin.Model;

/// Where things can be had. So far only what is open.
public partial class ItemObtainingRoute
{
    public List<ChapterState> chapters = [];
    public int cacheExpireAt; // Unix seconds

    /// <summary>
    /// The comparison is strict, so the cache still holds during the second of cacheExpireAt.
    /// </summary>
    public bool IsCacheExpired() => cacheExpireAt < TimeManager.ClientTimeStamp;

    public void UnlockStages(List<uint> gameStageIds)
    {
        // Ids that match no stage are ignored.
        foreach (var stage in chapters.SelectMany(chapter => chapter.gameStages))
            if (gameStageIds.Contains(stage.gameStageId)) stage.stageLocked = false;
    }

    public void UnlockChapters(List<uint> chapterIds)
    {
        foreach (var chapter in chapters)
            if (chapterIds.Contains(chapter.chapterId)) chapter.chapterLocked = false;
    }
}
