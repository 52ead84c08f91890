namespace Quorvin.Model;

/// A photo with a higher level, and everything else that has changed.
public sealed class MemorialPhotoLevelup
{
    public MemorialPhoto? prevLevelMemorialPhoto;
    public MemorialPhoto? memorialPhoto;
    public MemorialLink? memorialLink;
    public Item? levelupItem;
}
