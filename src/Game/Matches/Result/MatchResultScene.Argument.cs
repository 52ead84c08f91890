using Quorvin.Match;
using Quorvin.Match.VictoryCondition;

namespace Quorvin.Scene;

public sealed partial class MatchResultScene
{
    /// Which team batted first: Left is the player's.
    public enum Bat1st { Left, Right }

    /// The data of a match from before its first pitch to its result.
    public sealed class Argument : MatchParts
    {
        public User? AfterUser; // the player's data after the match
        public MatchInningScore? InningScores; // null if the record of the match should be used
        public int RawResultYell; // the cheers before any bonus
        public Model.MatchResult? Result;
        public int PreYouthPoint;
        public int PreYouthRank;
        public int PreActMax;
        public Bat1st Bat1St;
        public MatchCommon.MatchType MatchType;
        public uint? MatchGradeEvaluateGroupId; // the plays for which there were cheers
        public string RivalSchoolNameFull = "";
        public int StadiumId;
        public int Weather;
        public Common.Type VictoryConditionType;
        public bool IsVictoryPerMatch; // this match has met the condition
        public StateContentData? VictoryConditionState; // the state that the stage's next match continues with
        public TrustPointDetails? AfterTrustPointDetails;
        public TrustPointDetails? PreTrustPointDetails;
        public string OverrideBgmName = ""; // during the match
        public bool RestoreGame;

        public MatchMode Mode => MatchModes.Of(MatchType);

        public bool IsVictory => InningScores != null && MatchCommon.IsVictory(InningScores, Bat1St);
        public bool IsDraw => !IsVictory && !IsDefeat;
        public bool IsDefeat => InningScores != null && MatchCommon.IsDefeat(InningScores, Bat1St);

        /// The match was won, but the stage's condition isn't met yet.
        public bool LeavesStageOpen => IsVictory && Common.IsShow(VictoryConditionType) && VictoryConditionState is { Achievement: false };

        /// The trust that the player's partner gained.
        public int TrustGained => AfterTrustPointDetails?.trustPoint - PreTrustPointDetails?.trustPoint ?? 0;

        /// The match has raised the school's rank.
        public bool IsYouthRankUp => AfterUser?.youthRank > PreYouthRank;
    }
}
