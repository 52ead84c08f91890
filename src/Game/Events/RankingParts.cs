/*
 * Attaches ranking data to the general match arguments by extension properties, which store it
 * through Keep and find it through Part. ArgRanking travels with the confirmation and
 * RankingMatchPart with the result; RankingMode copies from the first to the second. A further
 * extension turns a RankingMatch into the opponent for the confirmation screen.
 */
using Quorvin.Match;

namespace Quorvin;

/// Helpers for the matches of a ranking.
public static class RankingParts
{
    extension(MatchConfirmationScene.Argument match)
    {
        // Null until a value is kept, which RankingMode.Missing reports.
        public ArgRanking? argRanking { get => match.Part<ArgRanking>(); set => match.Keep(value); }
    }

    extension(MatchResultScene.Argument result)
    {
        // Reading never gives null: if the part is absent, an empty one is created and kept, so
        // that later reads and writes reach the same object.
        public RankingMatchPart RankingMatchParam { get => result.Part<RankingMatchPart>() ?? (result.RankingMatchParam = new()); set => result.Keep(value); }
    }

    extension(RankingMatch opponent)
    {
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() =>
            MatchConfirmationUser.Opponent(opponent.schoolName, opponent.schoolSuffix, opponent.batFirst, opponent.order, opponent.youthRank);
    }

    public sealed class ArgRanking
    {
        public uint rankingId;
        public MatchSlot slot;
        public int difficultyId;
        public MatchCommon.RankingTicketType ticketType;
        public int rankingTopDisplayedRank;
        public List<int> bestScores = [];
        /// <summary>
        /// Filled by RankingMode.Begin when the opponent only becomes known at the start of the
        /// match.
        /// </summary>
        public MatchDetailOrder? detailEnemyOrder;
        public int rankingTotalPoint;
        public uint matchGradeEvaluateGroupId;
        public int rankingPointScoreBonus;
    }

    public sealed class RankingMatchPart
    {
        public uint RankingId;
        public int RankingTopDisplayedRank;
        /// <summary>
        /// Null in a part that the getter created by itself.
        /// </summary>
        public List<int>? RankingPreBestScores;
        public int AfterRank;
        public int TotalScoreBonus; // in tenths of a percent
        /// <summary>
        /// RankingMode adds the gain of the match to this to get the new total.
        /// </summary>
        public int PreRankingTotalPoint;
        public int DifficultyId;
        public MatchSlot Slot;
    }
}
