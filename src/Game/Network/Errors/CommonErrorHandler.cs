using System.Collections;

namespace Quorvin.Manager.Network;

/// Handles the failures that are the same for all endpoints, so that features only have to handle the refusals of their own.
static class CommonErrorHandler
{
    /// Tells the player what has happened and continues from there. Returns whether to send the task again.
    public static IEnumerator HandleAsync(ApiTask apiTask, Action<bool> onResult)
    {
        if (apiTask.Error is ApiTask.ErrorType.TimeOut or ApiTask.ErrorType.NetworkError && apiTask.RetryEnabled)
        {
            onResult(true);
            yield break;
        }
        yield return apiTask.Error switch
        {
            ApiTask.ErrorType.LoginError => LoginErrorHandler.Handle(apiTask),
            ApiTask.ErrorType.AccessForbidden => AccessForbiddenHandler.Handle(apiTask),
            ApiTask.ErrorType.NeedVersionUp => NeedVersionUpHandler.Handle(),
            ApiTask.ErrorType.Maintenance => MaintenanceHandler.Handle(apiTask),
            ApiTask.ErrorType.ServerError => ServerErrorHandler.Handle(),
            ApiTask.ErrorType.TimeOut or ApiTask.ErrorType.NetworkError => NetworkErrorHandler.Handle(),
            _ => null,
        };
        onResult(false);
    }
}
