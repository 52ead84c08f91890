namespace Quorvin.Model;

/// Two girls and how well they know each other.
public class PlayerBuddy
{
    public int primaryProfileId; // the smaller id of the two
    public int secondaryProfileId;
    public int level;
    public int point; // towards the next level

    public int? GetBuddyFor(int pid) => pid == primaryProfileId ? secondaryProfileId : pid == secondaryProfileId ? primaryProfileId : null;
}
