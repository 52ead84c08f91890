namespace Quorvin.Model;

public class PlayerMypageController : PlayerModelController<PlayerMypage>
{
    /// The server doesn't know yet whose card the favourite is.
    public bool IsObsoleteData => Data?.mypage is { playerTrustedCharacterProfileId: < 1, TrustedCharacter: not null };
}
