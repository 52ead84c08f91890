namespace Quorvin.Network;

/// The stars won in a chapter since the last look.
public class StairGetObtainClearStarCacheTask(uint chapterId)
    : ApiTask<StairGetObtainClearStarCacheTask.Response>(Get, $"/orivelle_stairs/chapters/{chapterId}/obtain_clear_star_cache")
{
    public sealed class Response
    {
        public uint clearStars;
    }

    public uint ChapterId => chapterId;

    /// A bit for each star.
    public uint ClearStars => Answer?.clearStars ?? 0;
}
