using System.Collections;

namespace Quorvin.Manager.Network;

/// All tasks at once. They count as one: a retry sends them all again.
sealed class ParallelApiRequestHelper(TaskListInfo info) : ForegroundRequest(info)
{
    protected override IEnumerator Send()
    {
        do
        {
            Complete(login: OnEntryScreen);
            yield return WaitForNetwork();
            if (!Again) yield break;
            var runners = Info.TaskList.ConvertAll(task => new TaskRunner(task));
            yield return RunAll(runners);
            if (Info.TaskList.Exists(task => task.UserDataModified)) Player.NotifyUserDataUpdated();
            if (runners.Find(runner => !runner.Done) is not { Task: var failed }) yield break;
            yield return Settle(failed);
        }
        while (Again);
    }

    // The others need the token and the constants, so these come first.
    static IEnumerator RunAll(List<TaskRunner> runners)
    {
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
