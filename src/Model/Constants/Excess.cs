namespace Quorvin.Model.Constants;

public class Excess
{
    public int limit; // on one status
    public int totalLimit; // on one card
    public List<int> generalGroupIds = []; // materials that fit every card
}
