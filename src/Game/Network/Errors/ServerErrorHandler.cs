/*
 * Shows a notice about a server error, waits until the player closes it, and then returns to the
 * title.
 */
using System.Collections;

namespace Quorvin.Manager.Network;

static class ServerErrorHandler
{
    public static IEnumerator Handle()
    {
        var button = OkCancelDialog.ButtonParameter.Ok(Localize.I.Get("Confirm"));
        yield return NetworkErrorDialogHelper.Show(NetworkErrorDialogHelper.Notice("Error", Localize.I.Get("ServerError"), button));
        TitleScene.ChangeScene();
    }
}
