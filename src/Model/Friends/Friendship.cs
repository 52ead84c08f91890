using System.Globalization;

namespace Quorvin.Model;

/// Another school.
public class Friendship
{
    public enum FriendCategory { Friend = 1, Requested, Requesting }

    const int PitchingPolicy = 3;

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
    public Character? leaderCharacter { get; set => field = value?.OfAnotherPlayer(); }
    public int epithetId;
    public int requestedCount;

    public FriendCategory Category => (FriendCategory)friendCategory;

    /// The earliest date if the server doesn't provide it.
    public DateTime LastLoggedInAt => TimeUtil.FromUnixTime(long.TryParse(lastLoggedInAt, CultureInfo.InvariantCulture, out long time) ? time : 0);

    public string SchoolNameWithSuffix => PlayerExtension.SchoolNameWith(schoolName, schoolSuffix);

    /// Copies all data from another record of the same school, except for the title.
    public void Sync(Friendship other)
    {
        (id, name, schoolName, schoolSuffix, lastLoggedInAt) = (other.id, other.name, other.schoolName, other.schoolSuffix, other.lastLoggedInAt);
        (friendCategory, localId, exhibitionAllow, coachingPower, usherPolicy) =
            (other.friendCategory, other.localId, other.exhibitionAllow, other.coachingPower, other.usherPolicy);
        (leaderCharacter, requestedCount) = (other.leaderCharacter, other.requestedCount);
    }

    /// This school has too many open requests.
    public bool IsNonFriendOverRequested() => Category != FriendCategory.Friend && requestedCount >= SharedConstants.I.friend.requestLimit;

    /// Whether its subject suits the girl. If not, she learns something else there.
    public bool Suits(Character girl) => usherPolicy switch
    {
        0 => true,
        PitchingPolicy => girl.CharacterMaster?.IsPitcher() == true,
        _ => girl.CharacterMaster?.IsFielder() == true,
    };

    public Supporter ToSupporter() => new() { id = id, fullName = name, isFriend = Category == FriendCategory.Friend, supportCharacter = leaderCharacter };
}
