namespace Quorvin.Model.Master;

/// An achievement of a circle of girls.
[MasterTable("buddy_achievements")]
public class BuddyAchievement : MasterRecord
{
    public string title = "";
    public int growthCurveGroupId;

    public List<int> TargetProfileIds =>
        [.. Manager.Master.BuddyAchievementCharacter.GetByAchievementId(id).Select(target => target.characterProfileId).Order()];

    /// The requirements of the next rank. Null after the last one.
    public BuddyAchievementGrowthCurve? GrowthCurve(int rank) => Manager.Master.BuddyAchievementGrowthCurve.Get(growthCurveGroupId, rank);

    public Skill? Skill(int rank) => Manager.Master.BuddyAchievementRank.Get(id, rank)?.Skill;
}
