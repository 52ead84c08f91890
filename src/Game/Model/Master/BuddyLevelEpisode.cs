/*
 * Ties an episode to a level, for one pair of character profiles.
 */
namespace Quorvin.Model.Master;

public class BuddyLevelEpisode : MasterRecord
{
    public int primaryProfileId;
    public int secondaryProfileId;
    public int level;
    public int episodeId;
}

public class BuddyLevelEpisodeContainer : ArrayContainer<BuddyLevelEpisode>;
