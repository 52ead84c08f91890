/*
 * Works through the list in order and ends it with one call to Succeed, Failed or Canceled. The
 * first task that finally fails stops the rest.
 */
using System.Collections;

namespace Quorvin.Manager.Network;

/// Sends one task after another, without any sign on the screen.
sealed class BackgroundApiRequestHelper(TaskListInfo info) : ApiRequest(info)
{
    public override IEnumerator Run()
    {
        // With a handler set, Failed opens no dialog, which keeps the failure off the screen.
        Info.OnError += error => Log.Error($"A request in the background failed: {error.errorMessage}");
        Complete(login: true);
        foreach (var task in Info.TaskList.ToArray())
        {
            var runner = new TaskRunner(task);
            while (!runner.Done)
            {
                yield return PollNetwork();
                // PollNetwork gives up after 31 waits of half a second; the task is then not sent
                // and the list fails with an empty error.
                if (NetworkReachability.Reachable) yield return runner.Run();
                if (runner.Done) continue;
                if (task.Outdated) Info.Canceled();
                else if (!NetworkReachability.Reachable) Info.Failed(new());
                else if (MayRetry(task))
                {
                    yield return WaitForRetry(task);
                    continue;
                }
                else Info.Failed(ErrorResponseParser.Parse(task.ResponseText));
                yield break;
            }
            if (task.Success && task.UserDataModified) Player.NotifyUserDataUpdated();
            Retries = 0;
        }
        Info.Succeed();
    }

    /// <summary>
    /// Refusals by the server aren't repeated. Others are sent up to four times: Retries 0, 1 and 2
    /// allow another attempt, 3 doesn't.
    /// </summary>
    bool MayRetry(ApiTask task) => task.Error != ApiTask.ErrorType.ClientError && task.RetryEnabled && Retries < NetworkManager.RetryLimit;
}
