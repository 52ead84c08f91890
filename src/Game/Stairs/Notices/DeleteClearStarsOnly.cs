using System.Collections;

namespace Quorvin.Scene.Stair;

/// Discards the new stars of a chapter without showing them.
public sealed class DeleteClearStarsOnly(Context context, uint chapterId) : IOperatable
{
    // If this request fails, the stars are reported again at the next visit.
    public IEnumerator Play() => NetworkManager.I.RequestSerialAsync(new(new StairDeleteObtainClearStarCacheTask(chapterId))
    {
        EnableLoadingScreen = false,
        OnSuccess = () => context.apiCache.chapterClearStarsCaches.Remove(chapterId),
        OnError = error => Log.Warning($"[DeleteClearStarsOnly] {error.Code} : {error.errorMessage}"),
    });
}
