/*
 * Joins a photo list with two views beside it, the description and the mixer, and has one of them
 * entered at a time. The tabs switch through Choose and ChangeView. SceneStart resets the filters
 * and fills the list before it enters a view and selects a photo.
 */
namespace Quorvin.Scene;

/// The player's photos, to look at, improve and mix.
[TipsTag("common")]
[SceneManifest("MemorialPhoto", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class MemorialPhotoScene : SceneBase<MemorialPhotoScene, MemorialPhotoScene.Argument>
{
    /// <param name="selectedMemorialPhotoId">The photo that is selected at first.</param>
    public sealed record Argument(ulong? selectedMemorialPhotoId);

    [Layout] readonly PhotoList photoList = null!;
    [Layout] readonly DescriptionView descriptionView = null!;
    [Layout] readonly MixerView mixerView = null!;
    [Layout] readonly TabController tabs = null!;

    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("memorialphoto", _ => ChangeScene()));

    protected override void OnCreated()
    {
        tabs.SetTabClickAction(0, () => Choose(mixing: false));
        tabs.SetTabClickAction(1, () => Choose(mixing: true));
        photoList.OnSelectionChanged = item =>
        {
            // The description follows the selection even while mixing, so it shows the last tapped
            // photo when the player returns to it.
            descriptionView.Set(item.MemorialPhoto);
            if (photoList.Mixing) mixerView.OnSelectPhoto(item.MemorialPhoto);
        };
    }

    protected override void SceneStart(Argument? argument)
    {
        MemorialPhotoFilterSettings.ReplaceSettings();
        photoList.Init(Player.MemorialPhoto.MemorialPhotos ?? []);
        ChangeView(mixing: false);
        if (argument?.selectedMemorialPhotoId is { } id)
        {
            descriptionView.Set(Player.MemorialPhoto.GetPhotoById(id));
            photoList.RefreshAndScrollToFirstSelection(id);
        }
        else descriptionView.Set(photoList.First);
    }

    void Choose(bool mixing)
    {
        // A tap on the open tab must do nothing, since entering the mixer again would clear the
        // chosen photos.
        if (photoList.Mixing != mixing) ChangeView(mixing);
    }

    void ChangeView(bool mixing)
    {
        IMemorialPhotoView entered = mixing ? mixerView : descriptionView, left = mixing ? descriptionView : mixerView;
        // The old view leaves first, because the mixer's Exit clears marks in the list status that
        // both views share.
        left.Exit();
        entered.Enter();
        photoList.SetMixing(mixing);
    }

    /// The player has to see a new photo before she can leave.
    public override void SceneBackKeyDelegate()
    {
        // The mixer gets the key first, then the list; the scene handles it only if neither did.
        if (!mixerView.Back() && !photoList.Back()) base.SceneBackKeyDelegate();
    }
}
