using Quorvin.Match;
using Quorvin.Model;

namespace Quorvin.Scene;

public sealed partial class MatchResultScene
{
    /// Who batted first: the player's team stands on the left or on the right.
    public enum Bat1st { Left, Right }

    /// A match from before its first pitch to its result.
    public sealed partial class Argument
    {
        public MatchInningScore? InningScores; // null lets the match write it
        public Model.MatchResult? Result;
        public MatchCommon.MatchType MatchType;
        public RankingMatchPart RankingMatchParam;
        public MainMatchPart MainMatchParam;
    }

    public partial struct RankingMatchPart
    {
        public uint RankingId;
        public int PreRankingTotalPoint;
    }

    public partial struct MainMatchPart
    {
        public int PreMainTotalEvaluationPoint; // of the chapter
        public OrivelleStairTopScene.Argument? StairSceneArgument;
    }
}
