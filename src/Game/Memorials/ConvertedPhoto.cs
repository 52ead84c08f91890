namespace Quorvin.Scene;

/// A photo that has just been unwrapped.
public sealed class ConvertedPhoto : Component
{
    [Layout] readonly RoundSdFace face = null!;
    [Layout] readonly Text title = null!;

    public void Set(MemorialPhoto photo)
    {
        face.Load(photo.characterProfileId, 1);
        title.Value = photo.Name;
    }
}
