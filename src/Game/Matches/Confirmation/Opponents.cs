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

    extension(ScarecrowMatch opponent)
    {
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() =>
            MatchConfirmationUser.Opponent(opponent.schoolName, opponent.schoolSuffix, opponent.batFirst, opponent.order);
    }

    extension(CompetitionMatch opponent)
    {
        /// As much as can be seen before the match.
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() => new()
        {
            schoolName = opponent.SchoolName,
            schoolSuffix = opponent.SchoolSuffix,
            batFirst = !opponent.BatFirst,
            teamGradeScore = opponent.Order?.TeamGradeScore ?? 0,
            characters = opponent.Order?.Characters.ConvertAll(member => new MatchConfirmationUser.MatchTeamCharacter
            {
                battingOrder = member.BattingOrder, position = member.Position, pitcherTurn = member.PitcherTurnIndex,
                characterId = (int)member.Id, level = member.Level, condition = member.Condition,
                Character = new() { characterId = (int)member.Id, skinCharacterId = member.SkinId, uniform = opponent.Order.Uniform },
            }) ?? [],
        };
    }
}
