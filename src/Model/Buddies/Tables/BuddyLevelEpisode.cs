namespace Quorvin.Model.Master;

[MasterTable("buddy_level_episodes")]
public class BuddyLevelEpisode : MasterRecord
{
    public int primaryProfileId;
    public int secondaryProfileId;
    public int level;
    public int episodeId;

    /// The player's pair has come that far.
    public bool Opened => Player.Buddies.GetByProfileId(primaryProfileId, secondaryProfileId).level >= level;
}
