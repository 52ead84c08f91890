/*
 * Turns an exception from a download into the text and buttons of a dialog, plus a flag that says
 * whether retrying is worthwhile. GetResult is the entry point: it has Describe choose the case,
 * then logs it. The foreground code shows the dialog, while the background code uses only the
 * flag.
 */
namespace Quorvin.Asset;

/// What the player is told about a failed download, and whether another try makes sense.
public static class AssetDownloadError
{
    const string Failed = "DownloadFailedTitle";

    public sealed record Result(OkCancelDialog.Argument dialogArgument, bool isRetryable);

    /// <summary>
    /// Logs on each call, not only when a dialog is shown.
    /// </summary>
    public static Result GetResult(Exception ex)
    {
        var result = Describe(ex);
        if (result.isRetryable) Log.Error($"{ex.GetType().Name}: {ex.Message}");
        else Log.ErrorOnce($"{ex}");       // the code that started the download also observes its task
        return result;
    }

    /// <summary>
    /// AssetDownloader turns a lost connection into HttpRequestException and a full disk into
    /// StorageCapacityException, so an IOException from it points to the data folder. A hash
    /// mismatch already carries a localized message. Unknown errors are not retried and keep the
    /// dialog's default buttons.
    /// </summary>
    static Result Describe(Exception ex) => ex switch
    {
        ManifestNotInitializedException or ManifestDeserializeException => Final(Localize.I.Get("FatalErrorMessage")),
        StorageCapacityException => Final(Localize.I.Get("ErrorInsufficientStorage")),
        IOException or UnauthorizedAccessException => Final(Localize.I.Format("ErrorUnwritableData", DataFolder.Root)),
        TimeoutException or HttpRequestException => Retryable(Localize.I.Get("ErrorNetworkErrorMessageWithRetry"), "NetworkError"),
        HashNotMatchException => Retryable(ex.Message),
        _ => new(Say(Localize.I.Get("ErrorApiTaskMessage")), isRetryable: false),
    };

    /// <summary>
    /// Without a cancel button, as there is nothing to choose.
    /// </summary>
    static Result Final(string description) => new(Say(description) with { cancelButton = null }, isRetryable: false);

    static Result Retryable(string description, string title = Failed) => new(Say(description, title) with
    {
        okButton = new() { text = Localize.I.Get("Retry"), color = OkCancelDialog.ButtonColor.Yellow },
        cancelButton = new() { text = Localize.I.Get("Cancel"), color = OkCancelDialog.ButtonColor.White },
        preventMaskButtonEnable = true,
    }, isRetryable: true);

    static OkCancelDialog.Argument Say(string description, string title = Failed) => new() { title = Localize.I.Get(title), description = description };
}
