using System.Collections;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

public static class StairChapterDetailTaskComponent
{
    /// Loads the stages of a chapter with its new stars, and caches them during this visit.
    public static IEnumerator Execute(ApiCache cache, uint chapterId, Action<ChapterDetail> onSuccess, Action<ErrorResponse> onError)
    {
        var detail = new StairChapterDetailTask(chapterId);
        var stars = new StairGetObtainClearStarCacheTask(chapterId);
        return NetworkManager.I.RequestSerialAsync(new(detail, stars)
        {
            OnSuccess = () =>
            {
                cache.AddChapterDetailCache(chapterId, detail.ChapterDetail!, stars.ClearStars);
                onSuccess(detail.ChapterDetail!);
            },
            OnError = onError,
        });
    }
}
