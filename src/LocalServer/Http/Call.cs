using System.Globalization;
using System.Text.Json;
using Microsoft.AspNetCore.WebUtilities;

namespace Quorvin.LocalServer;

/// One request, as an endpoint sees it. What it asks for and doesn't get refuses the request.
public sealed class Call
{
    readonly Lazy<JsonElement> body;
    readonly List<string> arguments;

    internal Call(GameServer server, Request request, Save? owner, List<string> arguments)
    {
        (Server, Request, Owner, this.arguments) = (server, request, owner, arguments);
        body = new(() => Parse(request.Body));
    }

    internal GameServer Server { get; }
    internal Request Request { get; }
    internal Save? Owner { get; }

    /// The school of the player who asks.
    public Save Save => Owner ?? throw new InvalidOperationException("Nobody has logged in");

    public GameContent Content => Server.Content;
    public Random Random => Server.Random;

    /// Unix seconds.
    public long Now => Server.Clock.GetUtcNow().ToUnixTimeSeconds();

    /// A word of the path, counted as in its template.
    public string Word(int index) => arguments[index];

    public int Number(int index) => int.TryParse(Word(index), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : throw new Refusal(Reason.NotPossible);

    public string? Query(string name) => QueryHelpers.ParseQuery(Request.Query).TryGetValue(name, out var value) ? value.ToString() : null;

    public bool Has(string name) => body.Value.ValueKind == JsonValueKind.Object && body.Value.TryGetProperty(name, out var value) && value.ValueKind != JsonValueKind.Null;

    public int Number(string name) => Read<int>(name);
    public string Text(string name) => Read<string>(name);
    public ulong[] Ids(string name) => Read<ulong[]>(name);

    /// The whole body as a record.
    public T Read<T>() => Read<T>(body.Value);

    public T Read<T>(string name) => Has(name) ? Read<T>(body.Value.GetProperty(name)) : throw new Refusal(Reason.NotPossible);

    static T Read<T>(JsonElement element)
    {
        try { return element.Deserialize<T>(GameJson.Options) ?? throw new Refusal(Reason.NotPossible); }
        catch (Exception e) when (e is JsonException or FormatException or OverflowException or InvalidOperationException) { throw new Refusal(Reason.NotPossible); }
    }

    static JsonElement Parse(byte[] body)
    {
        try { return body.Length == 0 ? default : JsonElement.Parse(body); }
        catch (JsonException) { throw new Refusal(Reason.NotPossible); }
    }
}
