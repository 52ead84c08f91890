namespace Quorvin.Scene;

/// The marks that a list shows on its photos.
public sealed class PhotoListStatus
{
    public HashSet<ulong> SelectedMaskPhotoIds { get; } = [];

    /// The remaining copies of photos that were partly chosen.
    public Dictionary<ulong, int> OverrideAmountPhotos { get; } = [];

    /// Photos that can't be mixed are grayed out.
    public bool IsUnMixableMaskEnabled { get; set; }

    public void SetSelectedSinglePhotoId(ulong photoId)
    {
        SelectedMaskPhotoIds.Clear();
        SelectedMaskPhotoIds.Add(photoId);
    }
}
