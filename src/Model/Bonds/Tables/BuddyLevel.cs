/*
 * Pairs a level with its points, for lookup by level.
 */
namespace Quorvin.Model.Master;

public class BuddyLevel : MasterRecord
{
    public int level;
    public int point;
}

public class BuddyLevelContainer : ArrayContainer<BuddyLevel>;
