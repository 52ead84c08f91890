using System.Collections;

namespace Quorvin.Manager.Network;

/// A list for which the player waits.
abstract class ForegroundRequest(TaskListInfo info) : ApiRequest(info)
{
    /// Why the list failed, if it did.
    protected ErrorResponse? Failure { get; set; }
    protected bool Canceled { get; set; }

    /// What has become of the last failed task: it is to be sent again, or the list is over.
    protected bool Again { get; private set; }

    protected abstract IEnumerator Send();

    public override IEnumerator Run()
    {
        yield return Send();
        if (Canceled) Info.Canceled();
        else if (Failure is { } failure) Info.Failed(failure);
        else Info.Succeed();
    }

    protected IEnumerator Settle(ApiTask failed)
    {
        Again = false;
        var error = ErrorResponseParser.Parse(failed.ResponseText);
        if (failed.Error is ApiTask.ErrorType.NetworkError or ApiTask.ErrorType.TimeOut && failed.RetryEnabled && Retries < NetworkManager.RetryLimit)
        {
            Log.Info($"Auto Retry {failed.Path}");
            Retries++;
            yield return Wait.Seconds(RetryDelay);
            Again = true;
        }
        else
        {
            Failure = error;
        }
    }
}
