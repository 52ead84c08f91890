using R3;

namespace Quorvin.Manager.Network;

/// Requests that belong together, and their handlers, exactly one of which is called. As an
/// observable, it emits one value when all requests have succeeded.
public class TaskListInfo : Observable<Unit>
{
    readonly Subject<Unit> succeeded = new();

    public TaskListInfo(params ApiTask[] tasks) => TaskList = [.. tasks];

    /// Uses the list itself, not a copy: a login that is inserted later appears in it, too.
    public TaskListInfo(List<ApiTask> tasks) => TaskList = tasks;

    public List<ApiTask> TaskList { get; }

    /// Checks for new assets after the last task.
    public bool CheckAssetUpdate { get; init; }
    public bool EnableLoadingScreen { get; init; } = true;

    public Action? OnSuccess { get; set; }

    /// Without this handler, a dialog reports the failure and returns to the title.
    public Action<ErrorResponse>? OnError { get; set; }
    public Action? OnCanceled { get; set; }

    /// Whether all tasks have succeeded, for coroutines that have waited for the request.
    public bool Success { get; private set; }

    public bool RequireAuth => TaskList.Exists(task => task.RequireAuth);

    public void Succeed()
    {
        Success = true;
        succeeded.OnNext(Unit.Default);
        succeeded.OnCompleted();
        OnSuccess?.Invoke();
    }

    public void Failed(ErrorResponse errorResponse)
    {
        succeeded.OnCompleted();
        if (OnError != null) OnError(errorResponse);
        else NetworkManager.ShowApiErrorDialog(errorResponse);
    }

    public void Canceled()
    {
        succeeded.OnCompleted();
        OnCanceled?.Invoke();
    }

    protected override IDisposable SubscribeCore(Observer<Unit> observer) => succeeded.Subscribe(observer);
}
