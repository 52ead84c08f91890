/*
 * Adds the photo and its own skill to the borrowed skills that SkillLinkItem shows. Tapping the
 * photo opens the dialog to exchange it, and the board is shown anew afterwards.
 */
namespace Quorvin.Scene;

/// A card's photo, with its own skill and the one that the girl in it lends.
public sealed class PhotoLinkItem : SkillLinkItem
{
    [Layout] readonly MemorialPhotoFrame photoFrame = null!;
    [Layout] readonly SkillTitle photoSkill = null!;
    [Layout] readonly Button photoSceneButton = null!;

    protected override string GuidePath => EmptyPhotoLinkItem.GuidePath;

    protected override string Title => Localize.I.Get("MemorialLinkTypePhoto");

    protected override void OnCreated()
    {
        base.OnCreated();
        photoSceneButton.OnOneClick(() => MemorialPhotoScene.ChangeScene(null, SceneOption.Additive));
    }

    protected override void Show()
    {
        // The base class fills the plates of the borrowed skills; only the photo's own parts are
        // left to do here.
        base.Show();
        photoSkill.SetSkill(Model.MemorialPhoto?.PhotoSkill);
        // The dialog's answer is ignored: the board is redrawn even if nothing was changed.
        if (Model.MemorialPhoto is { } photo) photoFrame.Set(photo, () => MemorialPhotoSelectDialog.Ask(new(Model.userCharacterId, Model), _ => Board.Show()));
    }
}
