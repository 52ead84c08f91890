/*
 * Shows the server's reason for a 403 answer in a dialog with an OK button, and goes to the title
 * scene once the dialog helper has finished.
 */
using System.Collections;

namespace Quorvin.Manager.Network;

static class AccessForbiddenHandler
{
    public static IEnumerator Handle(ApiTask apiTask)
    {
        Log.Info("The server forbids access");
        string message = ErrorResponseParser.Parse(apiTask.ResponseText).errorMessage;
        yield return NetworkErrorDialogHelper.Show(NetworkErrorDialogHelper.Notice("Error", message, OkCancelDialog.ButtonParameter.Ok()));
        TitleScene.ChangeScene();
    }
}
