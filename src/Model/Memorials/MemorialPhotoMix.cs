namespace Quorvin.Model;

/// A new photo, and the remaining stacks of the mixed ones.
public sealed class MemorialPhotoMix
{
    public List<MemorialPhoto> consumedMemorialPhotos = [];
    public MemorialPhoto? memorialPhoto;
}
