/*
 * Holds the range, normal and initial levels, and coefficients of the condition.
 */
namespace Quorvin.Model.Constants;

public class Condition
{
    public int levelMax;
    public int levelMin;
    public int maxStreak;
    public int normal;
    public int initial;
    public Status2 status = new();
    public int[] coefficients = [];
}
