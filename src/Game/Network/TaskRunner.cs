using System.Collections;

namespace Quorvin.Manager.Network;

/// One task on its way.
public sealed class TaskRunner(ApiTask task)
{
    public ApiTask Task => task;
    public bool WaitingForResult { get; private set; }

    /// There was nothing to send.
    public bool Skipped { get; private set; }

    public IEnumerator Run()
    {
        WaitingForResult = true;
        if (task.Available) yield return task.StartTask();
        else
        {
            Skipped = true;
            yield return null;      // nobody expects the handlers before the call that sends has returned
        }
        WaitingForResult = false;
    }
}
