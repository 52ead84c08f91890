namespace Quorvin.Model;

public partial class AdventureEndingInfo
{
    public int adventureEndingId;
    public int clearCount;
    public int highestGradeScore;
}
