namespace Quorvin.Model;

/// What the home screen shows of the player.
public class Mypage
{
    public ulong playerTrustedCharacterId; // the favourite among the owned cards
    public int playerTrustedCharacterProfileId; // 0 when the server has none
    public ulong playerHomeCharacterId; // who stands on the home screen
    public int[] announcements = [];
    public MypageIcon icon = new();
    public List<int> epithets = []; // the titles that the player may bear
    public bool isLeagueMatchAvailable;
    public bool isNewcomer; // without a match since the lessons
    public Tomorrow? tomorrow;
    public List<Aim> aims = []; // the best first
    public Triumph? triumph; // won lately
    public Goal? goal; // to be won next
    public string? placeToSkip; // the best game that tickets can settle

    public Master.CharacterProfile? TrustedCharacterProfile => Manager.Master.CharacterProfile.Get(playerTrustedCharacterProfileId);
    public Character? TrustedCharacter => Player.Character.GetCharacterById(playerTrustedCharacterId);
    public bool ExistUnreadAnnouncement => UnreadAnnouncements > 0;
    public int UnreadAnnouncements => announcements.Except(Announcement.GetAnnouncementReadIds()).Count();

    /// What there is to read before that goal's next game.
    public Aim? NextStory => goal == null ? null : aims.Find(aim => aim.kind == Aim.Kind.Story && aim.place.StartsWith(goal.place, StringComparison.Ordinal));

    public static void UpdateGiftCount(int count)
    {
        if (Player.Mypage.Data?.mypage is { } held) held.icon.unreceivedGiftCount = count;
    }
}
