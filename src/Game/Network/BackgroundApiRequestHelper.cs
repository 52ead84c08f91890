/*
 * Sends the tasks of a list in order and reports one result for all of them. The first task that
 * finally fails or is outdated ends the run, and the later ones stay unsent. Failures that may
 * pass are retried after a delay, with Retries counting for the current task.
 */
using System.Collections;

namespace Quorvin.Manager.Network;

/// One task after the other, without a sign of it on the screen.
sealed class BackgroundApiRequestHelper(TaskListInfo info) : ApiRequest(info)
{
    public override IEnumerator Run()
    {
        Log.Info("Start task in background");
        Info.OnError += error => Log.Error($"BackgroundApiRequestHelper OnError : {error.errorMessage}");
        Complete(login: true);
        // Goes through a copy, so the list may change while a request is waiting.
        foreach (var task in Info.TaskList.ToArray())
        {
            do
            {
                yield return WaitForNetwork();
                if (!NetworkReachability.Reachable)
                {
                    Info.Failed(new());
                    yield break;
                }
                var runner = new TaskRunner(task);
                yield return runner.Run();
                if (runner.Skipped || task.Success) break;
                // An outdated task has neither success nor an error, so without this test it would
                // be sent again, perhaps for another account.
                if (task.Outdated)
                {
                    Info.Canceled();
                    yield break;
                }
                // A client error is not retried, as the same request would most likely be refused
                // again.
                if (task.Error == ApiTask.ErrorType.ClientError || !task.RetryEnabled || Retries == NetworkManager.RetryLimit)
                {
                    Info.Failed(ErrorResponseParser.Parse(task.ResponseText));
                    yield break;
                }
                Log.Info($"Auto Retry {task.Path}");
                Retries++;
                yield return Wait.Seconds(RetryDelay);
            }
            while (true);
            if (task.Success && task.UserDataModified) NetworkManager.NotifyUserDataUpdated();
            // Gives the next task its full number of retries.
            Retries = 0;
        }
        Info.Succeed();
    }
}
