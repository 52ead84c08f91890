namespace Quorvin.Scene;

/// The selected photo. One that lacks only its last level can be raised here.
public sealed class DescriptionView : Component, IMemorialPhotoView
{
    ulong currentPhotoId;

    [Layout] readonly PhotoList photoList = null!;
    [Layout] readonly SceneObject emptyDisplayGroup = null!, photoDescriptionGroup = null!;
    [Layout] readonly MemorialPhotoFrame photoFrame = null!;
    [Layout] readonly PhotoDescription photoDescription = null!;
    [Layout] readonly Button levelupButton = null!;

    // Stored by id, since the stack may have been used up in the meantime.
    MemorialPhoto? CurrentPhoto => Player.MemorialPhoto.GetPhotoById(currentPhotoId);

    protected override void OnCreated() => levelupButton.OnOneClick(() =>
    {
        if (CurrentPhoto is { } photo) MemorialPhotoLevelUpConfirmDialog.Ask(photo, sure =>
        {
            if (sure) Upgrade(photo);
        });
    });

    public void Enter()
    {
        Object.Active = true;
        Set(CurrentPhoto);
        photoList.Status.IsUnMixableMaskEnabled = false;
    }

    public void Exit() => Object.Active = false;

    /// Null hides the photo, but keeps the last one in memory.
    public void Set(MemorialPhoto? photo)
    {
        (emptyDisplayGroup.Active, photoDescriptionGroup.Active) = (photo == null, photo != null);
        if (photo == null) return;
        currentPhotoId = photo.id;
        photoFrame.Set(photo);
        photoDescription.Set(photo);
        levelupButton.Object.Active = photo.CanLevelUp;
    }

    void Upgrade(MemorialPhoto photo)
    {
        var levelup = new MemorialPhotoLevelupTask(photo.id);
        NetworkManager.I.Connect(new(levelup)
        {
            OnSuccess = () =>
            {
                if (levelup.LevelupMemorialPhoto is { } raised) MemorialPhotoResultDialog.Open(new(MemorialPhotoResultDialog.ResultType.Levelup, raised));
                Set(null);
                photoList.Reload(Player.MemorialPhoto.MemorialPhotos);
            },
        });
    }
}
