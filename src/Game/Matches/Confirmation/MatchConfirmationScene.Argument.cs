using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.VictoryCondition;
using Quorvin.Model.Master;

namespace Quorvin.Scene;

public sealed partial class MatchConfirmationScene
{
    /// With this a mode asks for a match. It is stored whole, so that the match can be taken up again.
    public sealed class Argument
    {
        public MatchConfirmationUser? opponent; // null when only the server knows who comes
        public int stadiumId;
        public int weather;
        public int resourceAmount;
        public int orivelleStairsGameStageRequireResourceId; // 0 for stamina
        public Common.Type victoryConditionType;
        public StateContentData? victoryConditionState;
        public Match.VictoryCondition.Data? victoryConditionData;
        public MatchCommon.MatchType matchType;
        public bool isPvp;

        // Only that of the mode is there.
        public ArgRanking? argRanking;
        public ArgLeague? argLeague;
        public ArgMain? argMain;
        public ArgPractice? argPractice;
        public ArgScarecrow? argScarecrow;

        public bool RestoreGame { get; set; }

        public MatchMode Mode => MatchModes.Of(matchType);

        public EvaluateDisplayPartType EvaluateDisplayType =>
            argMain == null ? EvaluateDisplayPartType.None : MatchEvaluateDisplayConfigLibrary.I?.GetByStageId(argMain.stageId) ?? EvaluateDisplayPartType.None;

        public sealed class ArgRanking
        {
            public uint rankingId;
            public MatchSlot slot;
            public int difficultyId;
            public MatchCommon.RankingTicketType ticketType;
            public int rankingTopDisplayedRank;
            public List<int> bestScores = [];
            public MatchDetailOrder? detailEnemyOrder;
            public int rankingTotalPoint;
            public uint matchGradeEvaluateGroupId;
            public int rankingPointScoreBonus;
        }

        public sealed class ArgLeague
        {
            public ulong opponentUserId;
            public MatchDetailOrder? detailEnemyOrder;
        }

        public sealed class ArgMain
        {
            public uint chapterId;
            public uint stageId;
            public uint matchGradeEvaluateGroupId;
            public int mainTotalEvaluationPoint; // before the match
            public OrivelleStairTopScene.Argument? stairSceneArgument; // to go back with
            public string overrideConfirmationBgmName = "";
            public string overrideMatchBgmName = "";
            public TeamEvaluateEnum recommendedTeamGrade;
        }

        public sealed class ArgPractice
        {
            public Friendship? Friend;
            public MatchDetail? FriendOrderDetail;
            public bool TeamSkillAvailability;
            public List<CompetitionChallengeTag> TagList = [];
            public PracticeMatchConfigDialog.Argument? LastArgument; // what the player had chosen
        }

        public sealed class ArgScarecrow
        {
            public uint scarecrowId;
            public int matchCount;
            public List<ScarecrowRanking> rankings = []; // before the match, in each class
            public ScarecrowMatch? scarecrowMatch;
            public uint matchGradeEvaluateGroupId;
        }
    }
}
