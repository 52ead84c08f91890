using System.Collections;

namespace Quorvin.Manager.Network;

/// A list of tasks that the player waits for.
abstract class ForegroundRequest(TaskListInfo info) : ApiRequest(info)
{
    ErrorResponse? failure;
    bool canceled;

    /// Sends the tasks until they are done or <see cref="Settle"/> ends the list.
    protected abstract IEnumerator Send();

    /// Whether to retry the failed task. False ends the list.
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
        // A few new cards are downloaded quickly, so they need no progress bar.
        var screen = OnEntryScreen ? LoadingScreen.ScreenType.AssetDownload : LoadingScreen.ScreenType.Transparent;
        if (AssetBundleManager.UpdateCharacterAssets(screen) is { } download) yield return download;
        if (failure == null) Info.Succeed();
        else Info.Failed(failure);
    }

    /// These screens log in by themselves. On any other, an expired login returns to the title.
    protected static bool OnEntryScreen => SceneManager.I.CurrentScene is TitleScene or TutorialScene;

    /// Waits until there is a network, and asks the player if there is none for a while.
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

    /// Decides what happens after a failure: a retry, or the end of the list.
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
            // Refusals are left to the caller. The handler has told the player about all other errors.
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
