namespace Quorvin.Model;

/// A new photo, and what is left of those that went into it.
public sealed class MemorialPhotoMix
{
    public List<MemorialPhoto> consumedMemorialPhotos = [];
    public MemorialPhoto? memorialPhoto;
}
