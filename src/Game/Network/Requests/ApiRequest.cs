using System.Collections;

namespace Quorvin.Manager.Network;

/// Sends a list of tasks.
abstract class ApiRequest(TaskListInfo info)
{
    const float NetworkPollInterval = 0.5f, RetryDelay = 1;
    const int MostNetworkWaits = 30;

    protected TaskListInfo Info => info;

    /// The number of automatic retries since the last success.
    protected int Retries { get; set; }

    public abstract IEnumerator Run();

    /// Inserts the tasks that the others need: a login, and the constants.
    protected void Complete(bool login)
    {
        bool needsLogin = login && info.RequireAuth && !NetworkManager.I.Logined;
        if (needsLogin || !SharedConstants.Loaded) PutInFront<ConstantsTask>();
        if (needsLogin) PutInFront<LoginTask>();
    }

    void PutInFront<T>() where T : ApiTask, new()
    {
        if (!info.TaskList.Exists(task => task is T)) info.TaskList.Insert(0, new T());
    }

    protected static IEnumerator PollNetwork()
    {
        for (int waits = 0; !NetworkReachability.Reachable && waits <= MostNetworkWaits; waits++) yield return Wait.Seconds(NetworkPollInterval);
    }

    protected IEnumerator WaitForRetry(ApiTask task)
    {
        Log.Info($"{task.Path} is sent again");
        Retries++;
        yield return Wait.Seconds(RetryDelay);
    }
}
