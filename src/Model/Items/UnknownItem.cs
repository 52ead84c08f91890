namespace Quorvin.Model;

/// A placeholder for items that this version doesn't know.
public class UnknownItem() : MasterItem("unknown", "unknown")
{
    public override void SetThumbNail(IItemThumbnail t) { }
}
