using Quorvin.Match;
using Quorvin.Match.VictoryCondition;

namespace Quorvin.Scene;

public sealed partial class MatchResultScene
{
    /// Who batted first: the player's team stands on the left or on the right.
    public enum Bat1st { Left, Right }

    /// A match from before its first pitch to its result.
    public sealed class Argument : MatchParts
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
        public TrustPointDetails? AfterTrustPointDetails;
        public TrustPointDetails? PreTrustPointDetails;
        public string OverrideBgmName = ""; // while the match is on
        public bool RestoreGame;

        public MatchMode Mode => MatchModes.Of(MatchType);

        public bool IsVictory => InningScores != null && MatchCommon.IsVictory(InningScores, Bat1St);
        public bool IsDraw => !IsVictory && !IsDefeat;
        public bool IsDefeat => InningScores != null && MatchCommon.IsDefeat(InningScores, Bat1St);

        /// Won, but the stage asks for more than that.
        public bool LeavesStageOpen => IsVictory && Common.IsShow(VictoryConditionType) && VictoryConditionState is { Achievement: false };

        /// By the player's partner.
        public int TrustGained => AfterTrustPointDetails?.trustPoint - PreTrustPointDetails?.trustPoint ?? 0;

        /// The match has raised the school's rank.
        public bool IsYouthRankUp => AfterUser?.youthRank > PreYouthRank;
    }
}
