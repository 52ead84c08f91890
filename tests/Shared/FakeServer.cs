/*
 * Takes the place of the network beneath the HTTP client: the constructor stores a client built on
 * this handler in WebRequestHelper.Client, so what is sent through it ends in SendAsync. There
 * each message becomes a Request, joins Requests and goes to Answer, which a test can replace
 * between requests. Recording comes first, so a request is listed even if its answer throws or
 * never comes.
 */
using System.Net;
using System.Security.Cryptography;
using System.Text;

namespace Quorvin.Network;

/// Answers the game's requests as a test specifies, and records them.
sealed class FakeServer : HttpMessageHandler
{
    public static readonly DateTimeOffset Date = new(2026, 5, 1, 12, 0, 0, TimeSpan.Zero);

    public sealed record Request(string Sent, string Path, string Body, Dictionary<string, string> Headers)
    {
        /// The method as the server understands it.
        public string Method => Headers.GetValueOrDefault("X-HTTP-Method-Override", Sent);

        public bool IsSignedBy(string id, string secret)
        {
            if (!Headers.GetValueOrDefault("Authorization", "").StartsWith("MAC ")) return false;
            // Splitting at the quotes leaves the quoted values at odd indexes: a="x", b="y" gives
            // a=, x, then the comma with b=, then y, so 1 and 3 are kept.
            string[] values = [.. Headers["Authorization"].Split('"').Where((_, i) => i % 2 == 1)]; // id, nonce, time, MAC
            // The time goes before the nonce here, the reverse of the header. Method is the
            // overriding one, so a POST sent with the override PUT must be signed as PUT.
            string text = $"{values[2]}\n{values[1]}\n{Method}\n{Path}\n127.0.0.1\n3001\n\n";
            return values[0] == id && values[3] == Convert.ToBase64String(HMACSHA256.HashData(Encoding.UTF8.GetBytes(secret), Encoding.UTF8.GetBytes(text)));
        }
    }

    public FakeServer(Func<Request, HttpResponseMessage?>? answer = null)
    {
        Answer = answer ?? (_ => Json("{}"));
        WebRequestHelper.Client = new(this);
    }

    /// Without an answer, the request hangs.
    public Func<Request, HttpResponseMessage?> Answer { get; set; }
    public List<Request> Requests { get; } = [];
    public IEnumerable<string> Paths => Requests.Select(request => request.Path);

    public static HttpResponseMessage Json(string body, int status = 200)
    {
        var response = new HttpResponseMessage((HttpStatusCode)status) { Content = new StringContent(body, Encoding.UTF8, "application/json") };
        response.Headers.Date = Date;
        return response;
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage message, CancellationToken end)
    {
        string body = message.Content == null ? "" : await message.Content.ReadAsStringAsync(end);
        var request =
            new Request($"{message.Method}", message.RequestUri!.PathAndQuery, body, message.Headers.ToDictionary(h => h.Key, h => string.Join(", ", h.Value)));
        // Requests can arrive on several threads at once, and List isn't made for parallel writes.
        lock (Requests) Requests.Add(request);
        if (Answer(request) is { } answer) return answer;
        // A null answer waits here until the caller cancels, which makes the delay itself throw.
        await Task.Delay(Timeout.Infinite, end);
        throw new OperationCanceledException();
    }
}
