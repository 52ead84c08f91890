namespace Quorvin.Scene;

/// One row of a <see cref="PhotoList"/>. The first one may begin with a cell that removes the photo in use.
public sealed class PhotoListRow : Component
{
    Action? onDetach;

    [Layout] readonly MemorialPhotoListItem[] photoIcons = [];
    [Layout] readonly Button detachIcon = null!;

    protected override void OnCreated() => detachIcon.OnOneClick(() => onDetach?.Invoke());

    public void Show(MemorialPhoto?[] row, PhotoListStatus status, ulong detachPhotoId, Action<MemorialPhotoListItem> onClick, Action detach)
    {
        onDetach = detach;
        detachIcon.Object.Active = row.Contains(null);
        photoIcons.Fill([.. row.OfType<MemorialPhoto>()], (cell, photo) => cell.Set(photo, status, photo.id == detachPhotoId, () => onClick(cell)));
    }
}
