/*
 * Offers to link a photo, to open the photo scene or to read the guide, for a card that has no
 * photo yet.
 */
namespace Quorvin.Scene;

/// An empty place for a photo.
public sealed class EmptyPhotoLinkItem : Component
{
    public const string GuidePath = "help/241";

    [Layout] readonly Button photoSelectButton = null!, photoSceneButton = null!, informationButton = null!;

    public ulong UserCharacterId { get; set; }

    protected override void OnCreated()
    {
        // UserCharacterId is read at the click, so it must be set by then.
        photoSelectButton.OnOneClick(() => MemorialPhotoSelectDialog.Ask(new(UserCharacterId, null), _ => Object.InParents<MemorialLinkListView>()!.Show()));
        photoSceneButton.OnOneClick(() => MemorialPhotoScene.ChangeScene(null, SceneOption.Additive));
        informationButton.OnOneClick(() => GuideDialog.Open(GuidePath));
    }
}
