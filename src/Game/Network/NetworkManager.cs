using System.Collections;
using R3;

namespace Quorvin.Manager;

/// Sends requests to the game server: <c>NetworkManager.I.Connect(new TaskListInfo(new ItemsTask()) { OnSuccess = ShowItems })</c>.
public sealed class NetworkManager : PersistentSingleton<NetworkManager>
{
    /// The number of automatic retries.
    public const int RetryLimit = 3;

    int waiting, asking;

    /// The player is waiting for an answer. The back key is disabled.
    public bool ApiRunning => waiting > 0 && asking == 0;

    public bool Logined => !OAuth2MacToken.Instance.IsExpired();

    /// Sends one task after another.
    public void Connect(TaskListInfo info) => Run(RequestSerialAsync(info));

    /// Sends all tasks at once. For several independent requests of a screen.
    public void ConnectParallel(TaskListInfo info) => Run(RequestParallelAsync(info));

    /// Sends requests without a loading screen or dialogs, when the player doesn't have to wait.
    public void ConnectBackGround(TaskListInfo info) => Run(RequestBackgroundAsync(info));

    /// For coroutines that wait for the tasks. If the coroutine is stopped, no handler is called.
    public IEnumerator RequestSerialAsync(TaskListInfo info) => Attended(new SerialApiRequestHelper(info));

    public IEnumerator RequestParallelAsync(TaskListInfo info) => Attended(new ParallelApiRequestHelper(info));

    public IEnumerator RequestBackgroundAsync(TaskListInfo info) => new BackgroundApiRequestHelper(info).Run();

    IEnumerator Attended(ApiRequest request)
    {
        waiting++;
        try { yield return request.Run(); }
        finally { waiting--; }
    }

    /// Enables the back key while a question about the network is open.
    internal IDisposable Suspend()
    {
        asking++;
        return Disposable.Create(() => asking--);
    }

    /// Tells the player about a failed request, unless she has seen a message. After an error of <paramref
    /// name="targetErrorList"/> she stays on the screen and <paramref name="callBack"/> runs; any other returns to the title.
    public static void ShowApiErrorDialog(ErrorResponse? errorResponse, List<Reason>? targetErrorList = null, Action? callBack = null)
    {
        if (errorResponse is not { Shown: true }) NetworkErrorDialogHelper.ShowApiErrorDialog(errorResponse, targetErrorList, callBack);
    }

    /// Shows why an unimportant request was refused. The player stays on the screen.
    public static void TellRefusal(ErrorResponse error)
    {
        if (!error.Shown) DialogUtil.ShowRefusal(Localize.I.Get("Error"), error.errorMessage);
    }
}
