using System.Collections;

namespace Quorvin.Manager.Network;

/// For requests that are not sent twice.
static class NetworkErrorHandler
{
    public static IEnumerator Handle()
    {
        var button = OkCancelDialog.ButtonParameter.Ok();
        yield return NetworkErrorDialogHelper.Show(NetworkErrorDialogHelper.Notice("Error", Localize.I.Get("ApiUnauthorizedBody"), button));
        TitleScene.ChangeScene();
    }
}
