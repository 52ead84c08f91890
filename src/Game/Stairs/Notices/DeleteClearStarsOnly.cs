using System.Collections;

namespace Quorvin.Scene.Stair;

/// Forgets the new stars of a chapter without a word.
public sealed class DeleteClearStarsOnly(Context context, uint chapterId) : IOperatable
{
    // What the server hasn't heard comes again at the next visit.
    public IEnumerator Play() => NetworkManager.I.RequestSerialAsync(new(new StairDeleteObtainClearStarCacheTask(chapterId))
    {
        EnableLoadingScreen = false,
        OnSuccess = () => context.apiCache.chapterClearStarsCaches.Remove(chapterId),
        OnError = error => Log.Warning($"[DeleteClearStarsOnly] {error.Code} : {error.errorMessage}"),
    });
}
