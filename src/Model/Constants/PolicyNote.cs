/*
 * Holds the stamina border cap and the values allowed for two other policies.
 */
namespace Quorvin.Model.Constants;

public class PolicyNote
{
    public int staminaBorderMax;
    public int[] stealBorderAllowanceValue = [];
    public int[] activeBenchCountAllowanceValue = [];
}
