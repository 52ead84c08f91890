/*
 * Carries the values from which GetData builds what is shown before the match.
 */
namespace Quorvin.Match.VictoryCondition;

public static partial class Common
{
    /// A stage's condition and the player's progress.
    public sealed class GetDataArgument
    {
        public Type type;
        public DisplayType displayType;
        /// <summary>
        /// GetData looks this up only when type is neither OneWin nor WinningStreak; an id without
        /// a row gives a count of 0.
        /// </summary>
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
