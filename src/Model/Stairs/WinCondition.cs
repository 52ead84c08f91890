/*
 * Holds a point and a streak condition, each with its own existence flag.
 */
namespace Quorvin.Model.OrivelleStairs;

public class WinCondition
{
    public bool pointConditionExists;
    public uint point;
    public bool winStreakConditionExists;
    public uint winStreak;
}
