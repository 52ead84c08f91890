/*
 * Sends the tasks in order, each with a new runner per attempt, until it succeeds or has nothing
 * to send. A failure goes to Settle, an outdated task cancels the list, and both can leave the
 * remaining tasks unsent.
 */
using System.Collections;

namespace Quorvin.Manager.Network;

/// One task after the other.
sealed class SerialApiRequestHelper(TaskListInfo info) : ForegroundRequest(info)
{
    protected override IEnumerator Send()
    {
        Log.Info("Start task serial");
        Complete(login: true);
        // Copied after Complete, so inserted tasks are included.
        foreach (var task in Info.TaskList.ToArray())
        {
            do
            {
                yield return WaitForNetwork();
                var runner = new TaskRunner(task);
                yield return runner.Run();
                if (runner.Skipped || task.Success) break;
                if (task.Outdated) Canceled = true;
                else yield return Settle(task);
                if (!Again || Canceled) yield break;
            }
            while (true);
            if (task.Success && task.UserDataModified) NetworkManager.NotifyUserDataUpdated();
            Retries = 0;
        }
    }
}
