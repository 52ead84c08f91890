/*
 * Gives the value required for a rank and type within a curve's group.
 */
namespace Quorvin.Model.Master;

public class BuddyAchievementGrowthCurve : MasterRecord
{
    public int groupId;
    public int rank;
    public string type = "";
    public int requireValue;
}

public class BuddyAchievementGrowthCurveContainer : ArrayContainer<BuddyAchievementGrowthCurve>;
