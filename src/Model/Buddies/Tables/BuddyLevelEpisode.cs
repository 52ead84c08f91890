namespace Quorvin.Model.Master;

[MasterTable("buddy_level_episodes")]
public class BuddyLevelEpisode : MasterRecord
{
    public int primaryProfileId;
    public int secondaryProfileId;
    public int level;
    public int episodeId;

    /// The player's pair has reached this level.
    public bool Opened => Player.Buddies.GetByProfileId(primaryProfileId, secondaryProfileId).level >= level;
}

public class MasterBuddyLevelEpisodeController : Table<BuddyLevelEpisode>
{
    RowIndex<(int, int), BuddyLevelEpisode> Pairs => field ??= new(this, row => (row.primaryProfileId, row.secondaryProfileId));

    /// The girl with the smaller id has to be first, here and below.
    public bool IsAnyLevelEpisodeByProfileID(int primaryID, int secondaryID) => Pairs.First((primaryID, secondaryID)) != null;

    public BuddyLevelEpisode? GetLevelEpisodeByProfileID(int primaryID, int secondaryID, int level) =>
        Pairs.All((primaryID, secondaryID)).FirstOrDefault(episode => episode.level == level);
}
