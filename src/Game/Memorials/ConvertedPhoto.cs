/*
 * Shows a photo in its frame with its name as the title; Set fills both together.
 */
namespace Quorvin.Scene;

/// A photo that was just unwrapped.
public sealed class ConvertedPhoto : Component
{
    [Layout] readonly MemorialPhotoFrame photo = null!;
    [Layout] readonly Text title = null!;

    public void Set(MemorialPhoto unwrapped)
    {
        photo.Set(unwrapped);
        title.Value = unwrapped.Name;
    }
}
