/*
 * Adds league data to the shared match arguments as extension properties over their Part and Keep,
 * so those types need no league fields. The other extensions turn league opponents and bosses into
 * the form that the confirmation screen takes.
 */
namespace Quorvin;

/// Helpers for the matches of the league.
public static class LeagueParts
{
    extension(MatchConfirmationScene.Argument match)
    {
        // Null until a league part has been kept, which LeagueMode.Missing uses as its test.
        public ArgLeague? argLeague { get => match.Part<ArgLeague>(); set => match.Keep(value); }
    }

    extension(MatchResultScene.Argument result)
    {
        // Reading is never null: the first read without a part creates one, stores it through the
        // setter and returns it.
        public LeagueMatchPart LeagueMatchParam { get => result.Part<LeagueMatchPart>() ?? (result.LeagueMatchParam = new()); set => result.Keep(value); }
    }

    extension(LeagueMatchOpponent opponent)
    {
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() =>
            MatchConfirmationUser.Opponent(opponent.schoolName, opponent.schoolSuffix, opponent.batFirst, opponent.order, opponent.youthRank);
    }

    extension(LeagueMatchBossOpponent opponent)
    {
        // Unlike an ordinary opponent, a boss is passed without a youth rank.
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() =>
            MatchConfirmationUser.Opponent(opponent.schoolName, opponent.schoolSuffix, opponent.batFirst, opponent.order);
    }

    public sealed class ArgLeague
    {
        /// <summary>
        /// 0 for a boss, and LeagueMode.Resume relies on that to find the name.
        /// </summary>
        public ulong opponentUserId;
        public MatchDetailOrder? detailEnemyOrder;
    }

    public sealed class LeagueMatchPart
    {
        public int vipRate;
        public int leagueMatchLevelId;
        public int continuousClearSetBonusRate;
        public bool isVipTopChallengeCleared;
    }
}
