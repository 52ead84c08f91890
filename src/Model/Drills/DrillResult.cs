namespace Quorvin.Model;

/// What a finished drill has brought.
public class DrillResult
{
    public List<DrillEffect> drillEffects = [];
    public List<Character> characters = []; // the members as they are now
    public int buddyPoint;
    public PlayerBuddy? buddy; // the pair, if two practised as one
    public int newDrillId;
    public List<BuddyAchievement> buddyAchievements = []; // those that have risen
    public int remainBoostCount;
}
