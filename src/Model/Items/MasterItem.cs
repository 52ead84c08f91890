namespace Quorvin.Model;

/// An item as players see it, whatever its kind.
public abstract class MasterItem(string title, string description)
{
    public string title = title;
    public string description = description;

    public abstract void SetThumbNail(IItemThumbnail t);
}
