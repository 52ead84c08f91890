/*
 * Sends hand-built HTTP requests to a server and returns status, text and headers for a test to
 * judge. Enter registers a school, keeps the returned identifier and calls Login, which trades it
 * for the token pair that signs later requests. Send is the path for each call, so a signed
 * request needs a login first, unless the caller passes its own authorization.
 */
using System.Net;
using System.Text;
using System.Text.Json.Nodes;
using Quorvin.Network;

namespace Quorvin.LocalServer;

/// A program that sends its own requests to the server.
sealed class Visitor(string address) : IDisposable
{
    /// <summary>
    /// Static, so the visitors of one process share a rising count that starts at 1.
    /// </summary>
    static int versions;

    readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false });
    readonly string device = $"{Guid.NewGuid():N}";

    public string Identifier { get; set; } = "";
    public OAuth2MacToken Token { get; } = new();

    /// Creates a school and logs in.
    public Visitor Enter()
    {
        Identifier = (string)Send("POST", "/auth/registers", new { unique_id = $"{Guid.NewGuid():N}{device}" }).Body["identifier"]!;
        Login();
        return this;
    }

    public void Login()
    {
        var login = Send("POST", "/auth/login", authorization: Basic()).Body;
        (Token.AccessToken, Token.TokenSecret) = ((string)login["accessToken"]!, (string)login["secret"]!);
    }

    // The identifier begins with the secret, but the login needs the account first.
    public string Basic()
    {
        var parts = Encoding.UTF8.GetString(Convert.FromBase64String(Identifier)).Split(':');
        return "Basic " + Convert.ToBase64String(Encoding.UTF8.GetBytes($"{parts[1]}:{parts[0]}"));
    }

    /// Needed because all girls of a new school are in the team.
    public void TakeOut(ulong girl)
    {
        var team = Send("GET", "/order").Body["order"]!;
        var places = team["characters"]!.AsArray();
        // Single throws unless exactly one place holds the girl, so no changed team is sent for
        // somebody who isn't in it.
        places.Remove(places.Single(place => (ulong)place!["id"]! == girl));
        Send("PATCH", "/order", new { order = team });
    }

    public Answer Send(string method, string path, object? body = null, string? version = null, string? authorization = null)
    {
        // PATCH, or a GET with a body, travels as POST with the real method in a header. The
        // signature below still uses the real method.
        bool plain = method is "POST" or "PUT" || method == "GET" && body == null;
        using var request = new HttpRequestMessage(new(plain ? method : "POST"), address + path);
        if (!plain) request.Headers.Add("X-HTTP-Method-Override", method);
        request.Headers.Add("X-RequestVersion", version ?? $"{++versions}");
        request.Headers.TryAddWithoutValidation("Authorization", authorization ?? Token.AuthorizationHeader(new(address + path), method));
        // A string goes out unchanged, so a test can send text that isn't JSON.
        if (body != null) request.Content = new StringContent(body as string ?? System.Text.Json.JsonSerializer.Serialize(body));
        using var response = http.Send(request);
        using var text = new StreamReader(response.Content.ReadAsStream());
        return new(response.StatusCode, text.ReadToEnd(), response.Headers);
    }

    public void Dispose() => http.Dispose();

    public sealed record Answer(HttpStatusCode Status, string Text, System.Net.Http.Headers.HttpResponseHeaders Headers)
    {
        /// <summary>
        /// Parsed anew at each access, so keep the result in a variable before changing it.
        /// </summary>
        public JsonNode Body => JsonNode.Parse(Text)!;
        public Reason Code => Text == "" ? Reason.None : (Reason)((int?)Body["error"]?["code"] ?? 0);
    }
}
