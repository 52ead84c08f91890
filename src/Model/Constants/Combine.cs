namespace Quorvin.Model.Constants;

public class Combine
{
    public int clubBudgetPerLevel; // for each material
    public double sameElementExpBonus;
    public double sameProfileExpBonus;
    public double sameGroupExpBonus;
    public Excess excess = new();
}
