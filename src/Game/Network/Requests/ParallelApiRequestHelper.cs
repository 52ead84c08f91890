/*
 * Repeats rounds until all runners are done or Again is false. Each round completes the list,
 * waits for the network, lets RunAll send the tasks and hands the first unfinished one to Settle.
 */
using System.Collections;

namespace Quorvin.Manager.Network;

/// Sends all tasks at once. A retry sends all of them again.
sealed class ParallelApiRequestHelper(TaskListInfo info) : ForegroundRequest(info)
{
    protected override IEnumerator Send()
    {
        do
        {
            Complete(login: OnEntryScreen);
            yield return WaitForNetwork();
            // The player has declined to wait for the network.
            if (!Again) yield break;
            var runners = Info.TaskList.ConvertAll(task => new TaskRunner(task));
            yield return RunAll(runners);
            if (Info.TaskList.Exists(task => task.UserDataModified)) Player.NotifyUserDataUpdated();
            // List order matters: if the login fails, the tasks behind it were never started and
            // aren't done either, but the login is found first.
            if (runners.Find(runner => !runner.Done) is not { Task: var failed }) yield break;
            yield return Settle(failed);
        }
        while (Again);
    }

    // The login and the constants come first, because the other tasks need them.
    static IEnumerator RunAll(List<TaskRunner> runners)
    {
        // For a login, the constants and two other tasks this is 2: the first two run one by one,
        // the rest together.
        int together = runners.FindIndex(runner => runner.Task is not (LoginTask or ConstantsTask));
        foreach (var runner in runners.Take(together))
        {
            yield return runner.Run();
            if (!runner.Done) yield break;
        }
        foreach (var runner in runners.Skip(together)) NetworkManager.I.Run(runner.Run());
        while (runners.Exists(runner => runner.WaitingForResult)) yield return null;
    }
}
