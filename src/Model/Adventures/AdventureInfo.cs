namespace Quorvin.Model;

public class AdventureInfo
{
    /// The number of spirits at the start.
    public const int FirstTrustPoint = 3;

    public int point;
    public int trustPoint; // spirits; the adventure is over at 0
    public List<AdventureItemInfo> items = [];
}
