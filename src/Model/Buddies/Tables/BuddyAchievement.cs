namespace Quorvin.Model.Master;

/// Something that a circle of girls reaches together.
[MasterTable("buddy_achievements")]
public class BuddyAchievement : MasterRecord
{
    public string title = "";
    public int growthCurveGroupId;

    public List<int> TargetProfileIds =>
        [.. Manager.Master.BuddyAchievementCharacter.GetByAchievementId(id).Select(target => target.characterProfileId).Order()];

    /// What the next rank asks for. Nothing beyond the last one.
    public BuddyAchievementGrowthCurve? GrowthCurve(int rank) => Manager.Master.BuddyAchievementGrowthCurve.Get(growthCurveGroupId, rank);

    public Skill? Skill(int rank) => Manager.Master.BuddyAchievementRank.Get(id, rank)?.Skill;
}
