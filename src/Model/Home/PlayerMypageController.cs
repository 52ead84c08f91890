namespace Quorvin.Model;

public class PlayerMypageController : PlayerModelController<PlayerMypage>
{
    /// Older data, in which the server doesn't tell the partner's card.
    public bool IsObsoleteData => Data?.mypage is { playerTrustedCharacterProfileId: < 1, TrustedCharacter: not null };

    public bool IsNewcomer => Data?.mypage is { isNewcomer: true };

    /// The partner's card. On the first day the player hasn't chosen one yet, so the game's default is hidden.
    public ulong PartnerId => Player.User.User is { IsOnFirstDay: true } ? 0 : Data?.mypage?.playerTrustedCharacterId ?? 0;

    Mypage? outdated;

    /// The next goal. Null after a match, until the home screen has loaded it again.
    public Goal? Goal => Data?.mypage is { } home && home != outdated ? home.goal : null;

    /// The home screen loads the data again, but the next match may come first.
    public void EndMatch()
    {
        outdated = Data?.mypage;
        outdated?.isNewcomer = false;
    }

    /// The reward for the first league victory of the day is still available, and the league is unlocked.
    public bool LeagueRewardWaits => SharedConstants.I.leagueMatch.YouthRankIsEnough && Data?.mypage?.icon is not { isReceivedLeagueMatchDailyReward: true };
}
