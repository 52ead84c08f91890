namespace Quorvin.Model;

public class PlayerMypageController : PlayerModelController<PlayerMypage>
{
    /// The home screen has shown the notices by itself since the player was at the title.
    public bool DisplayedAnnouncement { get; set; }

    /// The server doesn't know yet whose card the favourite is.
    public bool IsObsoleteData => Data?.mypage is { playerTrustedCharacterProfileId: < 1, TrustedCharacter: not null };
}
