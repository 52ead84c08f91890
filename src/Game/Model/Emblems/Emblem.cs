namespace Quorvin.Model;

public partial class Emblem
{
    public int groupId;
    public int rank; // the highest one owned
    public int settingRank; // the one on the board; 0 for the highest
    public string position = ""; // the board's slots that it covers, a digit each; empty while it is not placed
}
