/*
 * Collects copies of photos in a fixed number of slots and mixes them once all are filled. Taps in
 * the list arrive at OnSelectPhoto, and each change of a slot ends in Show, which derives the
 * button, the preview and the shared list status from the slots. Mix runs the confirmation, the
 * animation and the result dialog, then reloads the list. While a question is open, selections are
 * ignored and the back key is held.
 */
using System.Collections;

namespace Quorvin.Scene;

/// Mixes several copies of photos into a new one.
public sealed class MixerView : Component, IMemorialPhotoView
{
    // One entry for each copy that the mix uses up.
    MemorialPhoto?[] selectedPhotos = [];
    bool asking;

    [Layout] readonly PhotoList photoList = null!;
    [Layout] readonly MixerSelectedPhotoItem[] selectedPhotoItems = [];
    [Layout] readonly MixerFixedConditionView fixedConditionView = null!;
    [Layout] readonly MixerAnimationView animationView = null!;
    [Layout] readonly Button mixButton = null!;

    IEnumerable<MemorialPhoto> Chosen => selectedPhotos.OfType<MemorialPhoto>();

    protected override void OnCreated()
    {
        mixButton.OnOneClick(() => Run(Mix()));
        for (int i = 0; i < selectedPhotoItems.Length; i++)
        {
            // Each callback needs its own copy of the index; a captured loop variable would be
            // past the end by the time of a tap.
            int slot = i;
            selectedPhotoItems[i].OnClickRemoveButton = () => Fill(slot, null);
        }
    }

    public void Enter()
    {
        Object.Active = true;
        photoList.Status.IsUnMixableMaskEnabled = true;
        Clear();
    }

    public void Exit()
    {
        if (Object.Active) Clear();
        Object.Active = false;
    }

    /// True when the player still has to see the new photo.
    public bool Back() => asking || animationView.Back();

    public void OnSelectPhoto(MemorialPhoto photo)
    {
        if (asking) return;
        int left = photo.amount - CountOf(photo);
        // The first reason that applies is shown. With amount 2 and both copies chosen, none is
        // left, so that is reported even if the slots are full.
        string? refusal = !photo.CanMixer ? "MemorialPhotoUnmixable" : left == 0 ? "MixerPhotoChosen" : selectedPhotos.Contains(null) ? null : "MixerFull";
        if (refusal != null)
        {
            PassingNote.Drop();     // it refers to the previous photo
            PassingNote.Show(Localize.I.Get(refusal), "InfoToast");
        }
        else if (left == 1 && photo.IsInLink) Run(TakeFromBond(photo));
        else Add(photo);
    }

    /// <summary>
    /// The last free copy of a linked photo needs the link to be given up first; with amount 3,
    /// that is the third pick. Otherwise nothing is added.
    /// </summary>
    IEnumerator TakeFromBond(MemorialPhoto photo)
    {
        asking = true;
        bool free = false;
        yield return SelectLinkedPhotoSequence.Play(photo, detached => free = detached);
        asking = false;
        if (free) Add(photo);
    }

    int CountOf(MemorialPhoto photo) => Chosen.Count(chosen => chosen.id == photo.id);

    /// <summary>
    /// Needs a free slot, or the index would be -1. OnSelectPhoto checks for one, and no other pick
    /// gets in while the link question is open.
    /// </summary>
    void Add(MemorialPhoto photo) => Fill(Array.IndexOf(selectedPhotos, null), photo);

    void Fill(int slot, MemorialPhoto? photo)
    {
        selectedPhotos[slot] = photo;
        Show();
    }

    void Clear()
    {
        selectedPhotos = new MemorialPhoto?[SharedConstants.I.memorialPhoto.mixRequireAmount];
        Show();
    }

    void Show()
    {
        for (int i = 0; i < selectedPhotoItems.Length; i++) selectedPhotoItems[i].SetPhoto(selectedPhotos[i]);
        mixButton.OpenUnless(selectedPhotos.Contains(null) ? "MixerNotFull" : null);
        fixedConditionView.Set(MixerFixedCondition.CalculateFixedCondition([.. Chosen]));

        var status = photoList.Status;
        // Rebuilt from nothing each time, so a photo whose last chosen copy was removed shows its
        // full amount again.
        status.OverrideAmountPhotos.Clear();
        status.SelectedMaskPhotoIds.Clear();
        foreach (var photo in Chosen)
        {
            // Two chosen copies of a photo with amount 5 write the same 3 twice.
            int left = status.OverrideAmountPhotos[photo.id] = photo.amount - CountOf(photo);
            if (left == 0) status.SelectedMaskPhotoIds.Add(photo.id);
        }
        photoList.RefreshOnStatusUpdated();
    }

    IEnumerator Mix()
    {
        asking = true;
        MemorialPhoto? made = null;
        MemorialPhoto[] photos = [.. Chosen];
        yield return MixPhotoSequence.Play(photos, photo => made = photo);
        asking = false;
        // When no photo was made, the slots stay filled and the player can try again.
        if (made == null) yield break;
        foreach (var item in selectedPhotoItems) item.SetPhoto(null);
        yield return animationView.Play(photos, made);
        MemorialPhotoResultDialog.Open(new(MemorialPhotoResultDialog.ResultType.Mix, made));
        Clear();
        photoList.Reload(Player.MemorialPhoto.MemorialPhotos);
    }
}
