using System.Collections;

namespace Quorvin.Scene;

/// Mixes photos into a new one, after a confirmation.
public static class MixPhotoSequence
{
    /// <param name="photos">Several copies of a photo are listed separately.</param>
    /// <param name="onMade">Not called when no photo was made.</param>
    public static IEnumerator Play(IEnumerable<MemorialPhoto> photos, Action<MemorialPhoto> onMade)
    {
        bool sure = false;
        yield return OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("MemorialPhotoMixerViewMixPhotoConfirmDialogTitle"),
            description = Localize.I.Get("MemorialPhotoMixerViewMixPhotoConfirmDialogDescription"),
        }, answer => sure = answer);
        if (!sure) yield break;
        var mix = new MemorialPhotoMixTask(photos.CountBy(photo => photo.id)
            .Select(stack => new MemorialPhotoMixTask.ConsumeMemorialPhoto { userMemorialPhotoId = stack.Key, amount = (uint)stack.Value }));
        yield return NetworkManager.I.RequestSerialAsync(new(mix));
        if (mix.NewMemorialPhoto is { } made) onMade(made);
    }
}
