/*
 * Shows one chosen photo with its remove button, or neither for null. It keeps no photo itself and
 * reports a removal to its owner through the callback.
 */
namespace Quorvin.Scene;

/// A place for one of the photos to mix.
public sealed class MixerSelectedPhotoItem : Component
{
    [Layout] readonly MemorialPhotoFrame photoFrame = null!;
    [Layout] readonly Button removeButton = null!;

    public Action? OnClickRemoveButton { get; set; }

    protected override void OnCreated() => removeButton.OnOneClick(() => OnClickRemoveButton?.Invoke());

    public void SetPhoto(MemorialPhoto? photo)
    {
        photoFrame.Object.Active = removeButton.Object.Active = photo != null;
        if (photo != null) photoFrame.Set(photo);
    }
}
