namespace Quorvin.Model.Master;

[MasterTable("buddy_achievement_characters")]
public class BuddyAchievementCharacter : MasterRecord
{
    public int buddyAchievementId;
    public int characterProfileId;
}
