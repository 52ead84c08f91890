using Quorvin.Match.NeoLogic.LuaData;

namespace Quorvin;

/// What the scarecrow's event knows of its matches.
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
        public List<ScarecrowRanking> rankings = []; // before the match, in each class
        public ScarecrowMatch? scarecrowMatch;
        public uint matchGradeEvaluateGroupId;
    }

    public sealed class ScarecrowMatchPart
    {
        public uint ScarecrowId;
        public int RankingType; // the class in which it counts
        public int ScarecrowTopDisplayedRank;
        public List<int>? ScarecrowPreBestScores;
        public int AfterRank;
        public int PreScarecrowMatchCount;
        public List<ScarecrowScoreLog>? ScarecrowScoreLogs;

        /// What a match has to beat to count: nothing until enough of them have been played in its class.
        public int GetTargetScore() => Master.Scarecrow.Get((int)ScarecrowId) is { } scarecrow && ScarecrowPreBestScores?.Count >= scarecrow.highRecordNumber
            ? ScarecrowPreBestScores.Min() : 0;
    }
}
