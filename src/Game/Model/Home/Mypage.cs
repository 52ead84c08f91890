namespace Quorvin.Model;

/// What the home screen shows of the player.
public partial class Mypage
{
    public ulong playerTrustedCharacterId; // the favourite among the owned cards
    public int playerTrustedCharacterProfileId; // 0 when the server has none
    public ulong playerHomeCharacterId; // who stands on the home screen
    public int[] announcements = [];
    public MypageIcon icon = new();
    public bool isLeagueMatchAvailable;
}
