using Quorvin.Match.NeoLogic.LuaData;

namespace Quorvin;

/// Helpers for the matches against the scarecrow.
public static class ScarecrowParts
{
    extension(MatchConfirmationScene.Argument match)
    {
        public ArgScarecrow? argScarecrow { get => match.Part<ArgScarecrow>(); set => match.Keep(value); }
    }

    extension(MatchResultScene.Argument result)
    {
        public ScarecrowMatchPart ScarecrowMatchParam
        {
            get => result.Part<ScarecrowMatchPart>() ?? (result.ScarecrowMatchParam = new());
            set => result.Keep(value);
        }
    }

    extension(ScarecrowMatch opponent)
    {
        public MatchConfirmationUser GetOpponentMatchConfirmationUser() =>
            MatchConfirmationUser.Opponent(opponent.schoolName, opponent.schoolSuffix, opponent.batFirst, opponent.order);
    }

    public sealed class ArgScarecrow
    {
        public uint scarecrowId;
        public int matchCount;
        public List<ScarecrowRanking> rankings = []; // before the match, for each class
        public ScarecrowMatch? scarecrowMatch;
        public uint matchGradeEvaluateGroupId;
    }

    public sealed class ScarecrowMatchPart
    {
        public uint ScarecrowId;
        public int RankingType; // the class in which the match counts
        public int ScarecrowTopDisplayedRank;
        public List<int>? ScarecrowPreBestScores;
        public int AfterRank;
        public int PreScarecrowMatchCount;
        public List<ScarecrowScoreLog>? ScarecrowScoreLogs;

        /// The score that a match has to beat to count: 0 until enough matches have been played in its class.
        public int GetTargetScore() => Master.Scarecrow.Get((int)ScarecrowId) is { } scarecrow && ScarecrowPreBestScores?.Count >= scarecrow.highRecordNumber
            ? ScarecrowPreBestScores.Min() : 0;
    }
}
