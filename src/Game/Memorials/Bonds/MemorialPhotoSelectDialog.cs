/*
 * Lets the player attach a photo to a card, exchange it or take it off. Show fills the list and
 * the description of the present photo, and each selection goes through
 * SetReplacedPhotoDescription, which keeps the choice for submitButton. Attach first looks for a
 * card that already holds a photo of the same girl and asks before taking it away. Detaching from
 * the list skips that path and sends its request at once.
 */
using System.Collections;

namespace Quorvin.Dialog;

/// Chooses the photo for a card. True when it was changed or removed.
public sealed class MemorialPhotoSelectDialog : DialogBase<MemorialPhotoSelectDialog, MemorialPhotoSelectDialog.Argument, bool>
{
    /// <param name="targetMemorialLink">Null while the card has no photo.</param>
    public sealed record Argument(ulong targetUserCharacterId, MemorialLink? targetMemorialLink);

    /// The server refuses this photo for the card.
    static readonly List<Reason> HandlingErrorCodes = [Reason.PhotoNotKeptHere];

    Argument argument = null!;
    /// <summary>
    /// The photo chosen in the list, not yet attached. Null until the player selects one, and
    /// submitButton is kept closed for that time.
    /// </summary>
    MemorialPhoto? replacedMemorialPhoto;

    [Layout] readonly PhotoList photoList = null!;
    [Layout] readonly PhotoDescription currentPhotoDescription = null!, replacedPhotoDescription = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!, photoSceneButton = null!;

    protected override void OnCreated()
    {
        submitButton.OnOneClick(() => Run(Attach(replacedMemorialPhoto!)));
        cancelButton.OnOneClick(() => Close(false));
        photoSceneButton.OnOneClick(() => MemorialPhotoScene.ChangeScene(new(replacedMemorialPhoto?.id), SceneOption.Additive));
        photoList.OnSelectionChanged = item => SetReplacedPhotoDescription(item.MemorialPhoto);
        photoList.OnDetachButtonClicked = () => NetworkManager.I.Connect(new(new MemorialLinkDetachMemorialPhotoTask(argument.targetUserCharacterId))
        {
            OnSuccess = () => Close(true),
        });
    }

    protected override void OnBackEvent()
    {
        // The list gets the first chance to handle going back; the dialog closes only if it had
        // nothing to do.
        if (!photoList.Back()) Close(false);
    }

    public override void Show(Argument target)
    {
        argument = target;
        MemorialPhotoFilterSettings.ReplaceSettings();
        var kept = target.targetMemorialLink?.MemorialPhoto;
        // The id 0 stands for a card that has no photo yet.
        photoList.Init(Player.MemorialPhoto.MemorialPhotos ?? [], kept?.id ?? 0);
        Describe(currentPhotoDescription, kept);
        // Starts without a choice, even if the card has a photo, so submitButton needs a new
        // selection.
        SetReplacedPhotoDescription(null);
    }

    void SetReplacedPhotoDescription(MemorialPhoto? photo)
    {
        replacedMemorialPhoto = photo;
        Describe(replacedPhotoDescription, photo);
        photoSceneButton.Object.Active = photo?.CanLevelUp == true;
        submitButton.OpenUnless(photo != null ? null : "NothingChosenYet");
        // Clearing the choice ends here, so the list's status is touched only for a real photo.
        if (photo == null) return;
        photoList.Status.SetSelectedSinglePhotoId(photo.id);
        photoList.RefreshOnStatusUpdated();
    }

    static void Describe(PhotoDescription description, MemorialPhoto? photo)
    {
        if (photo == null) description.SetContentVisible(false);
        else description.Set(photo);
    }

    // Only one card at a time can have photos of the same girl.
    IEnumerator Attach(MemorialPhoto photo)
    {
        // Compares the girl and not the photo's id, so a different photo of her counts too.
        // Without loaded links there is no keeper, and the photo is attached without a question.
        var keeper = Player.MemorialLink.Data?.memorialLinks?.Find(link => link.IsPhotoLink
            && link.CharacterProfileId == photo.characterProfileId)?.BaseCharacter;
        List<ApiTask> tasks = [new MemorialLinkAttachMemorialPhotoTask(argument.targetUserCharacterId, photo.id)];
        // If this card itself holds the girl's photo, it is simply exchanged: no question and no
        // detaching.
        if (keeper != null && keeper.id != argument.targetUserCharacterId)
        {
            bool sure = false;
            yield return OkCancelDialog.Ask(new()
            {
                title = Localize.I.Get("Confirm"),
                description = Localize.I.Format("MemorialPhotoDetachAlreadyAttachedPhotoConfirm", photo.CharacterName, keeper.CharacterMaster?.asKnownAs,
                    keeper.ProfileMaster?.FullName),
            }, answer => sure = answer);
            // Declining leaves the dialog open with the choice intact.
            if (!sure) yield break;
            // Goes in front of the attaching, or two cards would hold photos of her for a moment.
            // With keeper 5 and target 8, the order is detach from 5, attach to 8.
            tasks.Insert(0, new MemorialLinkDetachMemorialPhotoTask(keeper.id));
        }
        NetworkManager.I.Connect(new(tasks)
        {
            OnSuccess = () => Close(true),
            OnError = error =>
            {
                // Closes with false before the error is shown, as nothing was reported as changed.
                Close(false);
                NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes);
            },
        });
    }
}
