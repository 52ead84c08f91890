namespace Quorvin.Scene;

/// What a list shows on its photos besides themselves.
public sealed class PhotoListStatus
{
    public HashSet<ulong> SelectedMaskPhotoIds { get; } = [];

    /// How many copies are left of those of which some have been chosen.
    public Dictionary<ulong, int> OverrideAmountPhotos { get; } = [];

    /// Those that can't be mixed look closed.
    public bool IsUnMixableMaskEnabled { get; set; }

    public void SetSelectedSinglePhotoId(ulong photoId)
    {
        SelectedMaskPhotoIds.Clear();
        SelectedMaskPhotoIds.Add(photoId);
    }
}
