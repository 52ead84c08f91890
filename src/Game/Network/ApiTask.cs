using System.Collections;
using System.Diagnostics;
using System.Globalization;
using System.Text;

namespace Quorvin.Network;

/// A call of one endpoint of the game server. Derive from it to define the endpoint, its body and what an answer without a record changes
/// here; for an answer with a record derive from <see cref="ApiTask{T}"/>. Create a new object for each action of the player: sending the
/// same object again counts as a retry, which the server answers as before instead of acting twice.
public abstract class ApiTask
{
    public enum RequestMethod { Get, Post, Put, Patch, Delete }

    public enum ErrorType
    {
        LoginError,
        AccessForbidden,
        NeedVersionUp,
        Maintenance,
        TimeOut,
        ServerError,
        ClientError,
        NetworkError,
        None,
    }

    protected const RequestMethod
        Get = RequestMethod.Get, Post = RequestMethod.Post, Put = RequestMethod.Put, Patch = RequestMethod.Patch, Delete = RequestMethod.Delete;

    public const float TimeoutSecondDefault = 15;

    static long lastVersion;

    readonly Dictionary<string, string> headers = [];
    readonly Dictionary<string, object?> requestBody = [];

    protected ApiTask(RequestMethod method, string path)
    {
        (Method, Path) = (method, path);
        (RequireAuth, RetryEnabled) = (RequireAuthDefault, RetryEnabledDefault);
    }

    public RequestMethod Method { get; }

    /// With its arguments filled in, including the query.
    public string Path { get; }

    /// Whether the request is signed with the login's token.
    public bool RequireAuth { get; set; }

    /// Tells the server whether this is a retry. With the version from before a crash, the server repeats the lost answer.
    public string RequestVersion { get => field == "" ? field = NewVersion() : field; set; } = "";

    /// Whether to retry automatically after a network failure.
    public bool RetryEnabled { get; set; }

    /// The text as received, also for an error.
    public string ResponseText { get; private set; } = "";

    /// The number of seconds after which the server expects the next request, or 0.
    public int RetryInterval { get; private set; }
    public bool Success { get; private set; }
    public ErrorType Error { get; private set; } = ErrorType.None;

    /// The request may have changed the player's data on the server.
    public bool UserDataModified { get; protected set; }

    /// The time in milliseconds between the request and its answer.
    public double? Latency { get; private set; }

    /// The player's data was cleared during the request, so the answer may belong to another account.
    public bool Outdated { get; private set; }

    /// Checked just before sending. If false, nothing is sent and the task counts as successful.
    public virtual bool Available => true;

    public virtual float TimeoutSecond => TimeoutSecondDefault;

    protected virtual bool RequireAuthDefault => true;
    protected virtual bool RetryEnabledDefault => true;

    /// Called before every attempt, to fill the request body.
    protected virtual void PrepareRequest() { }

    /// Updates the game's data. Called after a readable answer, or one without content.
    protected virtual void UpdateModel() { }

    /// False when the answer contains no record.
    protected virtual bool Parse() => false;

    /// The record of the last answer.
    private protected object? Record { get; set; }

    public void AddHeader(string key, string value)
    {
        if (value != "") headers[key] = value;
    }

    public void AddRequestBody(string key, object? value) => requestBody[key] = value;

    /// Sends the request and reads the answer. <see cref="Success"/> and <see cref="Error"/> contain the result.
    public IEnumerator StartTask()
    {
        (ResponseText, RetryInterval, Success, Error, Outdated, Record) = ("", 0, false, ErrorType.None, false, null);
        if (Prepare() is not { } exchange)
        {
            Error = ErrorType.ClientError;
            yield break;
        }
        UserDataModified = Method != Get;

        int player = Player.Generation;
        long sent = Stopwatch.GetTimestamp();
        yield return WebRequestHelper.SendRequest(exchange);
        Latency = Stopwatch.GetElapsedTime(sent).TotalMilliseconds;

        Outdated = player != Player.Generation && exchange.RequestHeaders.ContainsKey("Authorization");
        if (!Outdated) Take(exchange.Response);
    }

    // Two requests in the same millisecond need different versions.
    public static string NewVersion()
    {
        lastVersion = Math.Max(lastVersion + 1, TimeManager.Clock.GetUtcNow().ToUnixTimeMilliseconds());
        return lastVersion.ToString(CultureInfo.InvariantCulture);
    }

    WebRequestHelper.Data? Prepare()
    {
        try
        {
            PrepareRequest();
            return Frame();
        }
        catch (Exception e)
        {
            World.Current.Report(new InvalidOperationException($"{this} could not be prepared", e));
            return null;
        }
    }

    WebRequestHelper.Data Frame()
    {
        string url = GameDefine.GameServerUrl + Path;
        string method = Method.ToString().ToUpperInvariant();
        var all = new Dictionary<string, string>
        {
            ["X-Platform"] = DeviceInfo.Instance.Platform(),
            ["X-ClientVersion"] = DeviceInfo.Instance.AppVersionName(),
            ["X-RequestVersion"] = RequestVersion,
        };
        if (RequireAuth) all["Authorization"] = OAuth2MacToken.Instance.AuthorizationHeader(new(url), method);
        foreach (var (key, value) in headers) all[key] = value;
        return new()
        {
            Url = url, Method = method, RequestHeaders = all, Timeout = TimeoutSecond,
            Body = requestBody.Count == 0 ? null : Encoding.UTF8.GetBytes(GameJson.Write(requestBody)),
        };
    }

    void Take(WebRequestHelper.Response? response)
    {
        Error = response == null ? ErrorType.TimeOut : response.Code == 0 ? ErrorType.NetworkError : ParseRequestError(response.Code);
        if (response == null) return;
        ResponseText = response.Text;
        if (int.TryParse(response.Header("Retry-After"), CultureInfo.InvariantCulture, out int seconds)) RetryInterval = seconds;
        if (Error != ErrorType.None) return;

        if (response.Header("X-AssetVersion") is { } version) GameDefine.AnnounceAssetBundleVersion(version);
        if (DateTimeOffset.TryParse(response.Header("Date"), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var date))
            TimeManager.Sync(date);
        TakeRecord(response.Code == 204);
        Success = true;
    }

    // The server has completed the request: an error on this side may lose the new data, but must not stop the following tasks.
    void TakeRecord(bool empty)
    {
        try
        {
            if (empty || Parse()) UpdateModel();
        }
        catch (Exception e)
        {
            World.Current.Report(new InvalidOperationException($"{this} could not store its answer", e));
        }
    }

    public static ErrorType ParseRequestError(long code) => code switch
    {
        401 => ErrorType.LoginError,
        403 => ErrorType.AccessForbidden,
        406 => ErrorType.NeedVersionUp,
        502 => ErrorType.NetworkError,
        503 => ErrorType.Maintenance,
        504 => ErrorType.TimeOut,
        >= 400 and < 500 => ErrorType.ClientError,
        >= 500 and < 600 => ErrorType.ServerError,
        _ => ErrorType.None,
    };

    public override string ToString() => $"{GetType().Name} ({Method} {Path})";
}
