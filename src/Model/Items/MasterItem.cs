namespace Quorvin.Model;

/// An item of any kind, with its texts for the player.
public abstract class MasterItem(string title, string description)
{
    public string title = title;
    public string description = description;

    public abstract void SetThumbNail(IItemThumbnail t);
}
