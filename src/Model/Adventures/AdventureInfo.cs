namespace Quorvin.Model;

public class AdventureInfo
{
    public int point;
    public int trustPoint; // the adventure is over without any
    public List<AdventureItemInfo> items = [];
}
