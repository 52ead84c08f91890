namespace Quorvin.Model;

/// A raised photo, with all that has changed along with it.
public sealed class MemorialPhotoLevelup
{
    public MemorialPhoto? prevLevelMemorialPhoto;
    public MemorialPhoto? memorialPhoto;
    public MemorialLink? memorialLink;
    public Item? levelupItem;
}
