namespace Quorvin.Model;

public class AdventureInfo
{
    /// Spirits at the start.
    public const int FirstTrustPoint = 3;

    public int point;
    public int trustPoint; // the adventure is over without any
    public List<AdventureItemInfo> items = [];
}
