/*
 * Pairs an achievement's title with the group of its growth curve.
 */
namespace Quorvin.Model.Master;

public class BuddyAchievement : MasterRecord
{
    public string title = "";
    public int growthCurveGroupId;
}

public class BuddyAchievementContainer : ArrayContainer<BuddyAchievement>;
