using System.Collections;
using System.Net.Http.Headers;
using System.Net.Sockets;

namespace Quorvin.Network;

/// Sends HTTP requests on worker threads.
public static class WebRequestHelper
{
    public const string DefaultContentType = "application/json";

    static readonly string[] SupportedMethods = ["CREATE", "GET", "HEAD", "POST", "PUT"];

    // Without this setting, a proxy would be used even for the server on this machine.
    static readonly HttpClient Shared = new(new SocketsHttpHandler { UseProxy = false, UseCookies = false }) { Timeout = Timeout.InfiniteTimeSpan };
    static readonly PerWorld<HttpClient> Own = new(() => Shared);

    /// Also used for downloads. Tests replace it.
    public static HttpClient Client
    {
        get => Own.Value;
        set => Own.Value = value;
    }

    public sealed class Data
    {
        public required string Url { get; init; }
        public required string Method { get; init; }
        public Dictionary<string, string> RequestHeaders { get; init; } = [];
        public byte[]? Body { get; init; }
        public float Timeout { get; init; } = ApiTask.TimeoutSecondDefault;

        /// Null after a time-out.
        public Response? Response { get; internal set; }
    }

    /// The code is 0 when there was no complete answer.
    public sealed record Response(int Code, string Text, Dictionary<string, string> Headers)
    {
        public string? Header(string name) => Headers.GetValueOrDefault(name);
    }

    public static IEnumerator SendRequest(Data data)
    {
        using var end = new CancellationTokenSource(TimeSpan.FromSeconds(data.Timeout), World.Current.Clock);
        var client = Client;
        var exchange = Task.Run(() => Exchange(client, data, end.Token));
        try { yield return Wait.For(exchange.WaitAsync(end.Token)); }
        finally { end.Cancel(); }
        if (exchange.IsCompletedSuccessfully) data.Response = exchange.Result;
    }

    static async Task<Response> Exchange(HttpClient client, Data data, CancellationToken end)
    {
        var headers = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        try
        {
            using var request = Frame(data);
            using var response = await client.SendAsync(request, end);
            foreach (var (name, values) in response.Headers) headers[name] = string.Join(", ", values);
            // Ignores the character set of the answer: a proxy may name one that .NET doesn't support.
            using var text = new StreamReader(await response.Content.ReadAsStreamAsync(end));
            return new((int)response.StatusCode, await text.ReadToEndAsync(end), headers);
        }
        // The last exception occurs when a server shuts down during the connection.
        catch (Exception e) when (e is HttpRequestException or IOException or SocketException)
        {
            Log.Warning($"{data.Method} {new Uri(data.Url).AbsolutePath}: {e.Message}");
            return new(0, "", headers);
        }
    }

    static HttpRequestMessage Frame(Data data)
    {
        bool overridden = !SupportedMethods.Contains(data.Method) || data is { Method: "GET", Body: not null };
        var request = new HttpRequestMessage(new(overridden ? "POST" : data.Method), data.Url);
        if (overridden) request.Headers.Add("X-HTTP-Method-Override", data.Method);
        if (data.Body != null)
            request.Content = new ByteArrayContent(data.Body) { Headers = { ContentType = new MediaTypeHeaderValue(DefaultContentType) } };
        foreach (var (name, value) in data.RequestHeaders) request.Headers.TryAddWithoutValidation(name, value);
        return request;
    }
}
