using Quorvin.Match;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Match.VictoryCondition;
using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;

namespace Quorvin.Scene;

public sealed partial class MatchResultScene
{
    /// Who batted first: the player's team stands on the left or on the right.
    public enum Bat1st { Left, Right }

    /// A match from before its first pitch to its result. What the modes add lies in their parts.
    public sealed class Argument
    {
        public User? AfterUser; // as the match has left the player
        public MatchInningScore? InningScores; // null lets the match write it
        public int RawResultYell; // where the count of cheers begins
        public Model.MatchResult? Result;
        public int PreYouthPoint;
        public int PreYouthRank;
        public int PreActMax;
        public Bat1st Bat1St;
        public MatchCommon.MatchType MatchType;
        public uint? MatchGradeEvaluateGroupId; // what there were cheers for
        public string RivalSchoolNameFull = "";
        public int StadiumId;
        public int Weather;
        public Common.Type VictoryConditionType;
        public bool IsVictoryPerMatch; // this match has met the condition
        public StateContentData? VictoryConditionState; // the object that the stage's next match counts on with
        public ScarecrowMatchPart ScarecrowMatchParam;
        public RankingMatchPart RankingMatchParam;
        public MainMatchPart MainMatchParam;
        public CompetitionPart CompetitionParam;
        public LeagueMatchPart LeagueMatchParam;
        public AdventureMatchPart AdventureMatchParam;
        public TrustPointDetails? AfterTrustPointDetails;
        public TrustPointDetails? PreTrustPointDetails;
        public string OverrideBgmName = ""; // while the match is on
        public bool RestoreGame;

        public MatchMode Mode => MatchModes.Of(MatchType);

        public bool IsVictory => InningScores != null && MatchCommon.IsVictory(InningScores, Bat1St);
        public bool IsDefeat => InningScores != null && MatchCommon.IsDefeat(InningScores, Bat1St);

        /// The match has raised the school's rank.
        public bool IsYouthRankUp => AfterUser?.youthRank > PreYouthRank;
    }

    public struct RankingMatchPart
    {
        public uint RankingId;
        public int RankingTopDisplayedRank;
        public List<int>? RankingPreBestScores;
        public int AfterRank;
        public int TotalScoreBonus; // per mille
        public int PreRankingTotalPoint;
        public int DifficultyId;
        public MatchSlot Slot;
    }

    public struct ScarecrowMatchPart
    {
        public uint ScarecrowId;
        public int RankingType; // the class in which it counts
        public int ScarecrowTopDisplayedRank;
        public List<int>? ScarecrowPreBestScores;
        public int AfterRank;
        public int PreScarecrowMatchCount;
        public List<ScarecrowScoreLog>? ScarecrowScoreLogs;

        /// What a match has to beat to count: nothing until enough of them have been played in its class.
        public readonly int GetTargetScore() => Master.Scarecrow.Get((int)ScarecrowId) is { } scarecrow && ScarecrowPreBestScores?.Count >= scarecrow.highRecordNumber
            ? ScarecrowPreBestScores.Min() : 0;
    }

    public struct MainMatchPart
    {
        public uint? ChapterId;
        public int PreMainTotalEvaluationPoint; // of the chapter
        public OrivelleStairTopScene.Argument? StairSceneArgument; // to go back with
        public MainMatchSimplePresentationPart? SimplePresentationPartParameter;

        public readonly Chapter? Chapter => ChapterId is { } chapter ? StairSceneArgument?.apiCache?.GetChapterResponse(chapter) : null;

        /// What the chapter gives for its cheers, after so many more.
        public readonly ChapterPointRewardInformation.Argument GetPointRewards(int gained) =>
            new(PreMainTotalEvaluationPoint + gained, ChapterId ?? 0, Chapter?.IsInBonusPeriod() == true);
    }

    public sealed class MainMatchSimplePresentationPart
    {
        public uint stageId;
        public ApiCache? apiCache;
    }

    public struct CompetitionPart
    {
        public CompetitionClass? BeforeClass;
        public int BeforePoint;
        public CompetitionResult? CompetitionResult;
        public List<MatchReward>? ClassUpRewards;
        public CompetitionMatch? MatchInformation;
        public int ChallengeTagPointCorrection;

        public readonly bool ClassChanged => BeforeClass != null && CompetitionResult != null && BeforeClass.id != CompetitionResult.CompetitionClassId;
        public readonly bool ClassUp => ClassChanged && CompetitionResult!.CompetitionClass?.borderPoint > BeforeClass!.borderPoint;
        public readonly bool ClassDown => ClassChanged && CompetitionResult!.CompetitionClass?.borderPoint < BeforeClass!.borderPoint;
    }

    public struct LeagueMatchPart
    {
        public int vipRate;
        public int leagueMatchLevelId;
        public int continuousClearSetBonusRate;
        public bool isVipTopChallengeCleared;
    }

    public struct AdventureMatchPart
    {
        public bool isClearWinCondition;
        public AdventureInfo? resource;
    }
}
