using R3;

namespace Quorvin.Manager.Network;

/// Requests that belong together, and what happens after them. Exactly one of the three handlers is called.
/// As a stream it brings one value when all of them succeeded.
public class TaskListInfo : Observable<Unit>
{
    readonly Subject<Unit> succeeded = new();

    public TaskListInfo(params ApiTask[] tasks) => TaskList = [.. tasks];

    /// Takes the list itself: a login put in front of the tasks appears in it, too.
    public TaskListInfo(List<ApiTask> tasks) => TaskList = tasks;

    public List<ApiTask> TaskList { get; }

    /// Looks for new assets after the last task.
    public bool CheckAssetUpdate { get; init; }
    public bool EnableLoadingScreen { get; init; } = true;

    public Action? OnSuccess { get; set; }

    /// Without this handler a dialog tells of the failure and leads to the title.
    public Action<ErrorResponse>? OnError { get; set; }
    public Action? OnCanceled { get; set; }

    /// All tasks have succeeded. A sequence asks this once its request has ended.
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
