using System.Globalization;
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Match;

/// Names and rules that all match screens share.
public static partial class MatchCommon
{
    public enum MatchType { RankingMatch, LeagueMatch, Main, Practice, Competition, Adventure, Scarecrow, Default }

    public enum MatchGameSetStatus { DuringGame, Normal, NoAfter, WalkOff }

    public enum PlayType
    {
        None, Enemy, Character, AtBat, SingleHit, TwobaseHit, ThreebaseHit, Homerun, Walk, Steal, Rbi, HitThreeTimes, GetStrikeout, Error,
        TakeStrikeout, LostPoint, TakeHomerun, TakeHit, TakeWalk, Win, Draw, Lose, Called5Inning, Called6Inning, Called7Inning, Called8Inning,
    }

    [Flags]
    public enum MatchSkipAnimationType { OrivelleMatch = 1, OrivelleStory = 2 }

    public enum MatchRankingStatus { Unknown, Announce, Session, Result, Aggregate }

    public enum RankingTicketType { Normal, Special }

    public const int MemberCurrentMax = 9, MemberBenchMax = 9;
    public const int InningMax = 9, OutCountMax = 3, BallCountMax = 4, StrikeCountMax = 3;

    /// From this inning on, there is little time left to catch up.
    public const int LateInning = 7;

    public const int CalledStartInning = 5, CalledScore = 10;
    public const string TitlePlaceholder = "@unit";

    // The values of MatchGradeEvaluate.playType for the result of a match.
    public const int PlayTypeWin = 4001, PlayTypeDraw = 4002, PlayTypeLose = 4003, PlayTypeCalled5 = 4004;

    const int OtherPlays = 1000;
    const int UnitPercent = 1;

    /// The format of MatchGradeEvaluate.playType.
    public static int GradeCodeOf(PlayType play) => play >= PlayType.Win ? PlayTypeWin + (play - PlayType.Win) : OtherPlays + (int)play;

    public static bool IsPlayTypeWin(int playType) => playType == PlayTypeWin;
    public static bool IsUnitTypePercent(int unitType) => unitType == UnitPercent;

    public static bool IsExistWinPercent(uint? groupId) => IsPercent(groupId, IsPlayTypeWin);

    /// The state of a match according to its scoreboard. If the visitors have won early, it counts as unfinished.
    public static MatchGameSetStatus GetMatchGameSetStatus(MatchInningScore? inningScores)
    {
        if (inningScores is not { top: { } top, bottom: { } bottom }) return MatchGameSetStatus.Normal;
        int lead = bottom.Sum() - top.Sum();
        if (top.Count >= CalledStartInning && lead >= CalledScore || top.Count >= InningMax && lead > 0)
        {
            if (bottom.Count < top.Count) return MatchGameSetStatus.NoAfter;
            if (bottom.Count == top.Count) return MatchGameSetStatus.WalkOff;
        }
        return bottom.Count == top.Count && top.Count >= InningMax ? MatchGameSetStatus.Normal : MatchGameSetStatus.DuringGame;
    }

    /// An unplayed last half is shown as X. Some languages have a different sign for one that ended early.
    public static string LastHalfOf(MatchInningScore scores)
    {
        string runs = string.Join(' ', scores.bottom ?? []);
        return GetMatchGameSetStatus(scores) switch
        {
            MatchGameSetStatus.NoAfter => $"{runs} {GetXString()}",
            MatchGameSetStatus.WalkOff => Localize.I.Format("MatchBoardWalkOff", runs),
            _ => runs,
        };
    }

    /// From the ninth inning on, the side that leads after it has won.
    public static bool IsDecidingInning(int inning) => inning >= InningMax;

    /// After a tie in the ninth, each half begins with two runners.
    public static bool IsTieBreak(int inning) => inning > InningMax;

    public static bool IsCalledGame(int inning, int scoreTop, int scoreBottom) =>
        inning is >= CalledStartInning and < InningMax && Math.Abs(scoreTop - scoreBottom) >= CalledScore;

    public static OrivelleMatchYouthRankConfig? GetCurrentYouthRankConfig(User? user) =>
        user == null ? null : Master.OrivelleMatchYouthRankConfig.FirstOrDefault(row => row.youthRank == user.youthRank);

    public static bool IsMatchSkipAnimation(MatchSkipAnimationType type) => true;

    /// <param name="value">In tenths of a percent.</param>
    public static string GetPercentString(int value) => (value / 10f).ToString("+0.#'%';-0.#'%';0'%'", CultureInfo.InvariantCulture);

    public static string GetPointString(int value) => string.Create(CultureInfo.InvariantCulture, $"{(value >= 0 ? "+" : "")}{value}");

    public static string GetXString() => "X";

    static bool IsPercent(uint? groupId, Predicate<int> playType) => groupId == null
        || Master.MatchGradeEvaluate.FirstOrDefault(row => row.groupId == groupId && playType(row.playType)) is { } bonus && IsUnitTypePercent(bonus.unitType);
}
