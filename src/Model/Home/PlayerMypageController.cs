namespace Quorvin.Model;

public class PlayerMypageController : PlayerModelController<PlayerMypage>
{
    /// The server doesn't know yet whose card the favourite is.
    public bool IsObsoleteData => Data?.mypage is { playerTrustedCharacterProfileId: < 1, TrustedCharacter: not null };

    public bool IsNewcomer => Data?.mypage is { isNewcomer: true };

    /// The card that the player trusts most. On the first day she hasn't chosen any yet, and the game's own choice would only puzzle her.
    public ulong PartnerId => Player.User.User is { IsOnFirstDay: true } ? 0 : Data?.mypage?.playerTrustedCharacterId ?? 0;

    /// Home asks the server again, but the next match may come first.
    public void EndFirstMatch() => Data?.mypage?.isNewcomer = false;

    /// The first league win of the day is still to come, and the league is open.
    public bool LeagueRewardWaits => SharedConstants.I.leagueMatch.YouthRankIsEnough && Data?.mypage?.icon is not { isReceivedLeagueMatchDailyReward: true };
}
