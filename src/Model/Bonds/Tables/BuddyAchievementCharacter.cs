/*
 * Links one girl's profile to one achievement; a circle takes several rows.
 */
namespace Quorvin.Model.Master;

public class BuddyAchievementCharacter : MasterRecord
{
    public int buddyAchievementId;
    public int characterProfileId;
}

public class BuddyAchievementCharacterContainer : ArrayContainer<BuddyAchievementCharacter>;
