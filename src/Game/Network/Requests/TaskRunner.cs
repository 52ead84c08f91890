using System.Collections;

namespace Quorvin.Manager.Network;

/// One task on its way.
sealed class TaskRunner(ApiTask task)
{
    public ApiTask Task => task;
    public bool WaitingForResult { get; private set; }

    /// It has succeeded, or there was nothing to send.
    public bool Done { get; private set; }

    public IEnumerator Run()
    {
        WaitingForResult = true;
        try
        {
            bool available = task.Available;
            // Also for nothing: nobody expects the handlers before the call that sends has returned.
            yield return available ? task.StartTask() : null;
            Done = !available || task.Success;
        }
        finally { WaitingForResult = false; }
    }
}
