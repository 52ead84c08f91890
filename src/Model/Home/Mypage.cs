namespace Quorvin.Model;

/// The player's data for the home screen.
public class Mypage
{
    public ulong playerTrustedCharacterId; // the partner's card
    public int playerTrustedCharacterProfileId; // 0 when there is none
    public ulong playerHomeCharacterId; // the girl on the home screen
    public int[] announcements = [];
    public MypageIcon icon = new();
    public List<int> epithets = []; // the available titles
    public bool isLeagueMatchAvailable;
    public bool isNewcomer; // no match was played since the tutorial
    public Tomorrow? tomorrow;
    public List<Aim> aims = []; // the most important first
    public Triumph? triumph; // a recent one
    public Goal? goal; // the next goal
    public string? placeToSkip; // the best game that can be skipped

    public Master.CharacterProfile? TrustedCharacterProfile => Manager.Master.CharacterProfile.Get(playerTrustedCharacterProfileId);
    public Character? TrustedCharacter => Player.Character.GetCharacterById(playerTrustedCharacterId);
    public bool ExistUnreadAnnouncement => UnreadAnnouncements > 0;
    public int UnreadAnnouncements => announcements.Except(Announcement.GetAnnouncementReadIds()).Count();

    /// The unread story before that goal's next game.
    public Aim? NextStory => goal == null ? null : aims.Find(aim => aim.kind == Aim.Kind.Story && aim.place.StartsWith(goal.place, StringComparison.Ordinal));

    public static void UpdateGiftCount(int count)
    {
        if (Player.Mypage.Data?.mypage is { } held) held.icon.unreceivedGiftCount = count;
    }
}
