namespace Quorvin.Model;

/// The results of a finished drill.
public class DrillResult
{
    public List<DrillEffect> drillEffects = [];
    public List<Character> characters = []; // the members after the drill
    public int buddyPoint;
    public PlayerBuddy? buddy; // the pair, if there was one
    public int newDrillId;
    public List<BuddyAchievement> buddyAchievements = []; // achievements with a new rank
    public int remainBoostCount;
}
