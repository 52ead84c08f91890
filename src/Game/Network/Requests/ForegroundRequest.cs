using System.Collections;

namespace Quorvin.Manager.Network;

/// A list for which the player waits.
abstract class ForegroundRequest(TaskListInfo info) : ApiRequest(info)
{
    ErrorResponse? failure;
    bool canceled;

    /// Sends the tasks until they are done or <see cref="Settle"/> says that the list is over.
    protected abstract IEnumerator Send();

    /// Whether to send again what has failed last. False: the list is over.
    protected bool Again { get; private set; }

    public sealed override IEnumerator Run()
    {
        using var loading = ModalScreenManager.I.GetLoadingHandler();
        if (Info.EnableLoadingScreen) loading.Show(LoadingScreen.ScreenType.Transparent);
        yield return Send();
        if (canceled)
        {
            Info.Canceled();
            yield break;
        }
        if (Info.CheckAssetUpdate) yield return Wait.For(done => AssetBundleUpdateHelper.CheckAndUpdate(done, _ => done()));
        // A few new cards come in a moment: no bar needs to tell of them.
        var screen = OnEntryScreen ? LoadingScreen.ScreenType.AssetDownload : LoadingScreen.ScreenType.Transparent;
        if (AssetBundleManager.UpdateCharacterAssets(screen) is { } download) yield return download;
        if (failure == null) Info.Succeed();
        else Info.Failed(failure);
    }

    /// These screens log in by themselves. On any other an expired login leads to the title.
    protected static bool OnEntryScreen => SceneManager.I.CurrentScene is TitleScene or TutorialScene;

    /// Waits until there is a network, and asks the player when none comes.
    protected IEnumerator WaitForNetwork()
    {
        Again = true;
        yield return PollNetwork();
        while (Again && !NetworkReachability.Reachable)
        {
            using (NetworkManager.I.Suspend()) yield return AskForRetry();
            if (Again) yield return PollNetwork();
        }
    }

    /// Decides what becomes of a failed task: it is sent again, or the list fails or is given up.
    protected IEnumerator Settle(ApiTask task)
    {
        Again = false;
        if (task.Outdated)
        {
            canceled = true;
            yield break;
        }
        var error = ErrorResponseParser.Parse(task.ResponseText);
        yield return CommonErrorHandler.HandleAsync(task, retry => Again = retry);
        if (!Again)
        {
            // A refusal is the caller's affair; everything else the handler has told the player.
            error.Shown = task.Error is not (ApiTask.ErrorType.ClientError or ApiTask.ErrorType.None);
            failure = error;
        }
        else if (Retries < NetworkManager.RetryLimit) yield return WaitForRetry(task);
        else yield return AskForRetry();
    }

    IEnumerator AskForRetry()
    {
        yield return NetworkErrorDialogHelper.ShowRetryDialog(retry => Again = retry);
        Retries = 0;
        if (Again) yield break;
        canceled = true;
        TitleScene.ChangeScene();
    }
}
