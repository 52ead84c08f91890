namespace Quorvin.Match.VictoryCondition;

public static partial class Common
{
    /// What a stage says of its condition, and how far the player has come.
    public sealed class GetDataArgument
    {
        public Type type;
        public DisplayType displayType;
        public int matchWinConditionId;
        public int requireConditionClearStreak;
        public int currentWinStreak;
        public string schoolName = "";
        public int schoolSuffix;
        public Character? captain;
        public string winConditionHint = "";
        public string userHint = "";
        public int tacticGroupId;
    }
}
