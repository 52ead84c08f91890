/*
 * Carries one school's data in public fields; texts start empty, and leaderCharacter may be null.
 */
namespace Quorvin.Model;

/// Another school.
public partial class Friendship
{
    /// <summary>
    /// Counts from 1: Requested is 2, Requesting is 3.
    /// </summary>
    public enum FriendCategory { Friend = 1, Requested, Requesting }

    public ulong id;
    public string name = "";
    public string schoolName = "";
    public int schoolSuffix;
    public string lastLoggedInAt = ""; // Unix seconds
    public int friendCategory;
    public int localId;
    public bool exhibitionAllow;
    public int coachingPower;
    public int usherPolicy;
    public Character? leaderCharacter;
    public int epithetId;
    public int requestedCount;
}
