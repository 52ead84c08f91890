namespace Quorvin;

/// The other side of a match, as each mode tells of it.
public static class Opponents
{
    extension(MatchDetail opponent)
    {
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() =>
            MatchConfirmationUser.Opponent(opponent.schoolName, opponent.schoolSuffix, opponent.batFirst, opponent.order);
    }

    extension(LeagueMatchOpponent opponent)
    {
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() =>
            MatchConfirmationUser.Opponent(opponent.schoolName, opponent.schoolSuffix, opponent.batFirst, opponent.order, opponent.youthRank);
    }

    extension(LeagueMatchBossOpponent opponent)
    {
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() =>
            MatchConfirmationUser.Opponent(opponent.schoolName, opponent.schoolSuffix, opponent.batFirst, opponent.order);
    }

    extension(RankingMatch opponent)
    {
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() =>
            MatchConfirmationUser.Opponent(opponent.schoolName, opponent.schoolSuffix, opponent.batFirst, opponent.order, opponent.youthRank);
    }
}
