namespace Quorvin.Model;

/// Stands for what this version of the game doesn't know.
public class UnknownItem() : MasterItem("unknown", "unknown")
{
    public override void SetThumbNail(IItemThumbnail t) { }
}
