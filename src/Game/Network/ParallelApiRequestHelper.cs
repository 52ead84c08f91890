/*
 * Sends the whole list at once and waits until no runner expects a result. The first failed task
 * in list order then decides for all: Settle either asks for another round, with fresh runners, or
 * ends the list.
 */
using System.Collections;

namespace Quorvin.Manager.Network;

/// All tasks at once. They count as one: a retry sends them all again.
sealed class ParallelApiRequestHelper(TaskListInfo info) : ForegroundRequest(info)
{
    protected override IEnumerator Send()
    {
        Log.Info("Start task parallel");
        do
        {
            Complete(login: true);
            yield return WaitForNetwork();
            var runners = Info.TaskList.ConvertAll(task => new TaskRunner(task));
            foreach (var runner in runners) NetworkManager.I.Run(runner.Run());
            yield return Wait.While(() => runners.Exists(runner => runner.WaitingForResult));

            if (Info.TaskList.Exists(task => task.UserDataModified)) NetworkManager.NotifyUserDataUpdated();
            if (runners.Find(runner => !runner.Skipped && !runner.Task.Success) is not { Task: var failed }) yield break;
            // The loop tests Canceled too, because Again may still be true from an earlier round.
            if (failed.Outdated) Canceled = true;
            else yield return Settle(failed);
        }
        while (Again && !Canceled);
    }
}
