using Quorvin.Match;
using Quorvin.Match.VictoryCondition;

namespace Quorvin.Scene;

public sealed partial class MatchConfirmationScene
{
    /// With this a mode asks for a match. It is stored whole, so that the match can be taken up again.
    public sealed class Argument : MatchParts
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

        public bool RestoreGame { get; set; }

        public MatchMode Mode => MatchModes.Of(matchType);
    }
}
