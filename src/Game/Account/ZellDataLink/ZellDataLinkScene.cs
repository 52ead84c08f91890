/*
 * Fetches a link password for this device's school when the scene starts and hands it to
 * ZellDataLinkView. Without a user id nothing is requested, and the view still offers its input
 * page.
 */
namespace Quorvin.Scene;

/// Links this device with a school that is played on the other platform.
[TipsTag("common")]
[SceneManifest("ZellDataLink", ClearHistory = true, LeftInTutorial = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ZellDataLinkScene : SceneBase<ZellDataLinkScene>
{
    [Layout] readonly ZellDataLinkView view = null!;

    protected override void SceneStart()
    {
        if (AuthUtil.GetUserId() is { Length: > 0 } userId) RequestZELLLinkPasswordCreate(userId);
    }

    public override void SceneBackKeyDelegate() => view.OnBackKey();

    void RequestZELLLinkPasswordCreate(string userId)
    {
        var create = new LinksPasswordTask();
        // LoginTask stands first in the list when the session is not logged in, ahead of the
        // password request.
        List<ApiTask> tasks = NetworkManager.I.Logined ? [create] : [new LoginTask(), create];
        NetworkManager.I.Connect(new(tasks)
        {
            OnSuccess = () =>
            {
                // A missing password is only logged: the scene stays open and the credentials stay
                // empty.
                if (create.ResponseLinksCreate?.password is { Length: > 0 } password) view.SetCredentials(userId, password);
                else Log.Error("The link has no password");
            },
            OnError = error =>
            {
                Log.Error($"The link to other devices didn't come: {error.errorMessage}");
                TitleScene.ChangeScene();
            },
        });
    }
}
