using System.Collections;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// Announces the chapters that were unlocked since the last time.
/// <param name="onItemClicked">Receives the chapter that the player wants to open.</param>
public sealed class UnlockChapters(Context context, float delay, Action<uint> onItemClicked) : IOperatable
{
    public IEnumerator Play()
    {
        StairMatchChapterBonusListDialog.Argument? chapters = null;
        yield return Take(found => chapters = found);
        if (chapters == null) yield break;
        using (new PreventInputScene(context.ownerScene)) yield return Wait.Seconds(delay);
        yield return StairChapterUnlockNotificationDialog.Ask(chapters);
    }

    /// Returns the new chapters and clears the list. Null when there are none.
    public IEnumerator Take(Action<StairMatchChapterBonusListDialog.Argument> callback)
    {
        uint[] chapterIds = [.. context.apiCache.unlockedChaptersCache];
        Dictionary<uint, ChapterDetail> details = [];
        yield return ChapterDetails.Fetch(context.apiCache, chapterIds, found => details = found);
        // Saved at once: even if the player closes the game now, the map shows her that they are unlocked.
        yield return DeleteUnlockedChaptersCache();
        List<Chapter> chapters = [.. chapterIds.Order().Select(context.apiCache.GetChapterResponse).OfType<Chapter>()
            .Where(chapter => details.ContainsKey(chapter.chapterId))];
        if (chapters.Count > 0) callback(new(chapters, details, onItemClicked));
    }

    IEnumerator DeleteUnlockedChaptersCache() => NetworkManager.I.RequestSerialAsync(
        new(new StairDeleteUnlockedChaptersCacheTask([.. Master.OrivelleStairsSeries.Select(series => (uint)series.id)]))
        {
            OnSuccess = context.apiCache.unlockedChaptersCache.Clear,
            OnError = error => Log.Warning($"[UnlockChapters] {error.Code} : {error.errorMessage}"),
        });
}
