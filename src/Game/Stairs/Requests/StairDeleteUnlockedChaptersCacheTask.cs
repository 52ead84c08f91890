namespace Quorvin.Network;

/// The player has been told about the new chapters of these series.
public class StairDeleteUnlockedChaptersCacheTask(List<uint>? seriesIds = null) : ApiTask(Delete, "/orivelle_stairs/chapters/cache")
{
    protected override void PrepareRequest() => AddRequestBody("seriesIds", seriesIds);
}
