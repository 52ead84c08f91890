using System.Collections;

namespace Quorvin.Manager.Network;

/// Sends a single task.
sealed class TaskRunner(ApiTask task)
{
    public ApiTask Task => task;
    public bool WaitingForResult { get; private set; }

    /// The task has succeeded, or there was nothing to send.
    public bool Done { get; private set; }

    public IEnumerator Run()
    {
        WaitingForResult = true;
        try
        {
            bool available = task.Available;
            // Waits a frame even if nothing is sent: handlers must not run before the calling method has returned.
            yield return available ? task.StartTask() : null;
            Done = !available || task.Success;
        }
        finally { WaitingForResult = false; }
    }
}
