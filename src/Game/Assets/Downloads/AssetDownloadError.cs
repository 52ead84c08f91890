namespace Quorvin.Asset;

/// What the player is told about a failed download, and whether another try makes sense.
public static class AssetDownloadError
{
    public sealed record Result(OkCancelDialog.Argument dialogArgument, bool isRetryable);

    public static Result GetResult(Exception ex)
    {
        var result = Describe(ex);
        Log.Error(result.isRetryable ? $"{ex.GetType().Name}: {ex.Message}" : $"{ex}");
        return result;
    }

    static Result Describe(Exception ex) => ex switch
    {
        ManifestNotInitializedException or ManifestDeserializeException => Final("FatalErrorMessage"),
        StorageCapacityException => Final("ErrorInsufficientStorage"),
        TimeoutException or HttpRequestException => Retryable(Localize.I.Get("ErrorNetworkErrorMessageWithRetry")),
        HashNotMatchException => Retryable(ex.Message),
        _ => new(Say(Localize.I.Get("ErrorApiTaskMessage")), false),
    };

    static Result Final(string key) => new(Say(Localize.I.Get(key)) with { cancelButton = null }, false);

    static Result Retryable(string description) => new(Say(description) with
    {
        okButton = new() { text = Localize.I.Get("Retry"), color = OkCancelDialog.ButtonColor.Yellow },
        cancelButton = new() { text = Localize.I.Get("Cancel"), color = OkCancelDialog.ButtonColor.White },
    }, true);

    static OkCancelDialog.Argument Say(string description) => new() { title = Localize.I.Get("NetworkError"), description = description };
}
