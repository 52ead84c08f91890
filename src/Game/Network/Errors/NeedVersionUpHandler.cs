/*
 * Asks the player to update the app and leads back to the title. She can open the store or, if the
 * constants name an announcement, read that first. An id of 0, which is also the value before the
 * server has sent constants, means there is none: Question then leaves out the cancel button and
 * the sentence about it.
 */
using System.Collections;
using Quorvin.GUI.ExternalLink;

namespace Quorvin.Manager.Network;

static class NeedVersionUpHandler
{
    public static IEnumerator Handle()
    {
        int announcementId = SharedConstants.I.announcement.howToUpdate.android;
        bool update = false;
        yield return NetworkErrorDialogHelper.Show(Question(announcementId != 0), answer => update = answer);
        if (update)
        {
            ExternalLink.OpenURL(GameDefine.ApplicationStoreUrl, () => TitleScene.ChangeScene());
            // The callback above already changes the scene, so going on would change it twice.
            yield break;
        }
        if (announcementId != 0) yield return ShowAnnouncement((ulong)announcementId);
        TitleScene.ChangeScene();
    }

    static OkCancelDialog.Argument Question(bool hasAnnouncement) => new()
    {
        title = Localize.I.Get("appUpdateTitle"),
        description = Localize.I.Get("appUpdateBodyAndroid") + (hasAnnouncement ? Localize.I.Get("appUpdateBodySpec") : ""),
        okButton = new() { text = Localize.I.Get("appUpdateSubmit"), color = OkCancelDialog.ButtonColor.Yellow },
        cancelButton = hasAnnouncement ? new() { text = Localize.I.Get("appUpdateCancel"), color = OkCancelDialog.ButtonColor.Blue } : null,
    };

    static IEnumerator ShowAnnouncement(ulong id)
    {
        var task = new AnnouncementTask(id);
        yield return NetworkManager.I.RequestSerialAsync(new(task));
        // Without an announcement in the answer no dialog opens, and Handle goes straight on to
        // the title.
        if (task.Announcement is not { } announcement) yield break;
        var content = new MatchEventDetailsDialog.Argument { title = Localize.I.Get("appUpdateCancel"), body = announcement.content };
        yield return MatchEventDetailsDialog.Ask(content, createDialogOnLoadingScreen: true);
    }
}
