using Quorvin.Match;
using Quorvin.Match.VictoryCondition;

namespace Quorvin.Scene;

public sealed partial class MatchConfirmationScene
{
    /// The argument with which a mode starts a match. It is stored as a whole, so that the match can be resumed.
    public sealed class Argument : MatchParts
    {
        public MatchConfirmationUser? opponent; // null when only the server knows the opponent
        public int stadiumId;
        public int weather;
        public int resourceAmount;
        public int orivelleStairsGameStageRequireResourceId; // 0 if the match costs stamina.
        public Common.Type victoryConditionType;
        public StateContentData? victoryConditionState;
        public Match.VictoryCondition.Data? victoryConditionData;
        public MatchCommon.MatchType matchType;
        public bool isPvp;

        public bool RestoreGame { get; set; }

        public MatchMode Mode => MatchModes.Of(matchType);
    }
}
