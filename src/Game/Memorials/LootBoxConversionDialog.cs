/*
 * Shows one frame for each copy of the new photos and pops them in one by one. Show fills the
 * frames and starts RevealAll, which uncovers the front of the hidden list until it is empty,
 * while the skip button uncovers the rest at once. OnFrame swaps the skip button for the OK button
 * when nothing is left hidden.
 */
namespace Quorvin.Dialog;

/// Unwraps new photos. A tap shows them all at once, the next one closes the dialog.
public sealed class LootBoxConversionDialog : DialogBase<LootBoxConversionDialog, List<MemorialPhoto>, bool>
{
    readonly List<ConvertedPhoto> photos = [];
    List<ConvertedPhoto> hidden = [];

    [Layout] readonly ConvertedPhoto photo = null!;
    [Layout] readonly SceneObject place = null!;
    [Layout] readonly Button okButton = null!, buttonForSkip = null!;
    [Layout] readonly float interval = 0.12f;

    public override void Load()
    {
        okButton.OnOneClick(OnBackEvent);
        buttonForSkip.OnOneClick(() => Reveal(hidden.Count));
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(List<MemorialPhoto> memorialPhotos)
    {
        // A photo with amount 3 gets three frames.
        var copies = memorialPhotos.SelectMany(added => Enumerable.Repeat(added, added.amount)).ToArray();
        while (photos.Count < copies.Length) photos.Add(photo.Object.Copy<ConvertedPhoto>(place));
        // Frames are reused between calls, so those left over from a longer batch must be switched
        // off.
        photos.ForEach(shown => shown.Object.Active = false);
        for (int i = 0; i < copies.Length; i++) photos[i].Set(copies[i]);
        hidden = photos[..copies.Length];
        Run(RevealAll());
    }

    System.Collections.IEnumerator RevealAll()
    {
        while (hidden.Count > 0)
        {
            Reveal(1);
            yield return Wait.Seconds(interval);
        }
    }

    void Reveal(int count)
    {
        foreach (var shown in hidden[..count])
        {
            shown.Object.Active = true;
            shown.Rect.Pop(0);
        }
        hidden = hidden[count..];
    }

    protected override void OnFrame() => okButton.Object.Active = !(buttonForSkip.Object.Active = hidden.Count > 0);
}
