using System.Collections;

namespace Quorvin.Scene;

/// Asks whether to take a photo from the card that has it, and does so.
public static class SelectLinkedPhotoSequence
{
    /// <param name="onComplete">Receives whether the photo is free.</param>
    public static IEnumerator Play(MemorialPhoto photo, Action<bool> onComplete)
    {
        if (photo.LinkInSetting?.BaseCharacter is not { } keeper) yield break;
        bool sure = false;
        yield return OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("MemorialPhotoMixerViewDetachPhotoConfirmDialogTitle"),
            description = Localize.I.Format("MemorialPhotoMixerViewDetachPhotoConfirmDialogDescription", keeper.CharacterMaster?.asKnownAs,
                keeper.ProfileMaster?.FullName),
        }, answer => sure = answer);
        if (sure) yield return NetworkManager.I.RequestSerialAsync(new(new MemorialLinkDetachMemorialPhotoTask(keeper.id)));
        onComplete(sure);
    }
}
