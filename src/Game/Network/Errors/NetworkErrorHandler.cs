using System.Collections;

namespace Quorvin.Manager.Network;

/// Tells the player that a request has finally failed, and returns to the title.
static class NetworkErrorHandler
{
    public static IEnumerator Handle()
    {
        var button = OkCancelDialog.ButtonParameter.Ok();
        yield return NetworkErrorDialogHelper.Show(NetworkErrorDialogHelper.Notice("Error", Localize.I.Get("ApiUnauthorizedBody"), button));
        TitleScene.ChangeScene();
    }
}
