using System.Collections;
using System.Diagnostics;
using System.Globalization;
using System.Text;

namespace Quorvin.Network;

/// A call of one endpoint of the game server. Derive from it to name the endpoint, its body and what an answer without
/// a record changes here; for an answer with a record derive from <see cref="ApiTask{T}"/>.
/// Make a new object for each thing that the player does: the same object sent again counts as a retry, which the server
/// answers as before instead of acting twice.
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

    /// With its arguments filled in, and the query if there is one.
    public string Path { get; }

    /// Signed with the login's token.
    public bool RequireAuth { get; set; }

    /// Tells the server whether this is a retry. With the version from before a crash it repeats the answer that got lost.
    public string RequestVersion { get => field == "" ? field = NewVersion() : field; set; } = "";

    /// Whether to retry by itself after a fault of the network.
    public bool RetryEnabled { get; set; }

    /// As received, also when it tells of an error.
    public string ResponseText { get; private set; } = "";

    /// The seconds after which the server wants to be asked again, or 0.
    public int RetryInterval { get; private set; }
    public bool Success { get; private set; }
    public ErrorType Error { get; private set; } = ErrorType.None;

    /// The request may have changed something about the player on the server.
    public bool UserDataModified { get; protected set; }

    /// Milliseconds from sending to the answer, once there was one.
    public double? Latency { get; private set; }

    /// The player's data were cleared while the answer was on its way. It may belong to another account.
    public bool Outdated { get; private set; }

    /// Asked just before sending. False: there is nothing to fetch, and the task counts as done.
    public virtual bool Available => true;

    public virtual float TimeoutSecond => TimeoutSecondDefault;

    protected virtual bool RequireAuthDefault => true;
    protected virtual bool RetryEnabledDefault => true;

    /// Called at every run: the place to fill the body.
    protected virtual void PrepareRequest() { }

    /// Stores what has changed. Called after an answer that could be read, and after one without content.
    protected virtual void UpdateModel() { }

    /// False when there is no record to read.
    protected virtual bool Parse() => false;

    /// The record of the last answer.
    private protected object? Record { get; set; }

    public void AddHeader(string key, string value)
    {
        if (value != "") headers[key] = value;
    }

    public void AddRequestBody(string key, object? value) => requestBody[key] = value;

    /// Sends the request and takes the answer. How it went is told by <see cref="Success"/> and <see cref="Error"/>.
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

    // Two requests of the same millisecond must not have the same version.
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

    // The server has acted: a fault on this side may cost the new data, but not the tasks that follow.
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
