namespace Quorvin.Network;

/// The player has seen the stars.
public class StairDeleteObtainClearStarCacheTask(uint chapterId) : ApiTask(Delete, $"/orivelle_stairs/chapters/{chapterId}/obtain_clear_star_cache");
