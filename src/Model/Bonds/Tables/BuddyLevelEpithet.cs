/*
 * Assigns an epithet to two girls at one level of their friendship.
 */
namespace Quorvin.Model.Master;

public class BuddyLevelEpithet : MasterRecord
{
    public int primaryProfileId;
    public int secondaryProfileId;
    public int level;
    public int epithetId;
}

public class BuddyLevelEpithetContainer : ArrayContainer<BuddyLevelEpithet>;
