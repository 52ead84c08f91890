namespace Quorvin.Model.Constants;

public class Combine
{
    public int clubBudgetPerLevel; // for each material
    public double sameElementExpBonus;
    public double sameProfileExpBonus;
    public double sameGroupExpBonus;
    public List<List<double>> succeedExpBonuses = []; // how likely each quality of a training is, and by what it multiplies the experience
    public Excess excess = new();
}
