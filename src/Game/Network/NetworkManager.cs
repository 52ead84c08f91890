using System.Collections;
using R3;

namespace Quorvin.Manager;

/// The way to the game server: <c>NetworkManager.I.Connect(new TaskListInfo(new ItemsTask()) { OnSuccess = ShowItems })</c>.
public sealed class NetworkManager : PersistentSingleton<NetworkManager>
{
    /// Retries without asking the player.
    public const int RetryLimit = 3;

    int waiting, asking;

    /// The player waits for an answer. The back key does nothing meanwhile.
    public bool ApiRunning => waiting > 0 && asking == 0;

    public bool Logined => !OAuth2MacToken.Instance.IsExpired();

    /// One task after the other.
    public void Connect(TaskListInfo info) => Run(RequestSerialAsync(info));

    /// All tasks at once, for several independent things that a screen needs.
    public void ConnectParallel(TaskListInfo info) => Run(RequestParallelAsync(info));

    /// Without loading screen and dialogs, for what the player does not wait for.
    public void ConnectBackGround(TaskListInfo info) => Run(RequestBackgroundAsync(info));

    /// For step sequences that wait for the list. It ends with them, and then no handler is called.
    public IEnumerator RequestSerialAsync(TaskListInfo info) => Attended(new SerialApiRequestHelper(info));

    public IEnumerator RequestParallelAsync(TaskListInfo info) => Attended(new ParallelApiRequestHelper(info));

    public IEnumerator RequestBackgroundAsync(TaskListInfo info) => new BackgroundApiRequestHelper(info).Run();

    IEnumerator Attended(ApiRequest request)
    {
        waiting++;
        try { yield return request.Run(); }
        finally { waiting--; }
    }

    /// While a question about the network itself is open, the back key may answer it.
    internal IDisposable Suspend()
    {
        asking++;
        return Disposable.Create(() => asking--);
    }

    /// Tells the player about a failed request, unless that has been done. After an error of <paramref name="targetErrorList"/>
    /// she stays where she is and <paramref name="callBack"/> runs; any other leads to the title.
    public static void ShowApiErrorDialog(ErrorResponse? errorResponse, List<Reason>? targetErrorList = null, Action? callBack = null)
    {
        if (errorResponse is not { Shown: true }) NetworkErrorDialogHelper.ShowApiErrorDialog(errorResponse, targetErrorList, callBack);
    }

    /// Says why a request was refused that the player can do without. She stays where she is.
    public static void TellRefusal(ErrorResponse error)
    {
        if (!error.Shown) DialogUtil.ShowRefusal(Localize.I.Get("Error"), error.errorMessage);
    }
}
