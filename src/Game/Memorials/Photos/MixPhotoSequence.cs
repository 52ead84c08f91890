using System.Collections;

namespace Quorvin.Scene;

/// Mixes photos into one, once the player is sure.
public static class MixPhotoSequence
{
    /// <param name="photos">Those with several copies in it stand here as often.</param>
    /// <param name="onMade">Isn't called when nothing came of it.</param>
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
