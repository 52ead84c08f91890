namespace Quorvin.Network;

/// The player has been told about the new chapters of one series.
public class StairFlushChapterUnlockCacheTask(uint seriesId) : ApiTask(Put, "/orivelle_stairs/chapters/flush_chapter_unlock_cache")
{
    protected override void PrepareRequest() => AddRequestBody("series_id", seriesId);
}
