/*
 * Sends each task until its runner is done, and starts the next only then. Settle decides after a
 * failure whether the same runner tries again or the list ends.
 */
using System.Collections;

namespace Quorvin.Manager.Network;

/// Sends one task after another.
sealed class SerialApiRequestHelper(TaskListInfo info) : ForegroundRequest(info)
{
    protected override IEnumerator Send()
    {
        Complete(login: OnEntryScreen);
        foreach (var task in Info.TaskList.ToArray())
        {
            var runner = new TaskRunner(task);
            while (!runner.Done)
            {
                yield return WaitForNetwork();
                if (!Again) yield break;
                yield return runner.Run();
                if (runner.Done) continue;
                yield return Settle(task);
                if (!Again) yield break;
            }
            if (task.Success && task.UserDataModified) Player.NotifyUserDataUpdated();
            // Each task starts with its full number of automatic retries.
            Retries = 0;
        }
    }
}
