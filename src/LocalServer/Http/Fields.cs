using System.Text.Json;

namespace Quorvin.LocalServer;

/// A JSON object from a request. A missing member, or one of a wrong type, refuses the request.
public class Fields
{
    readonly Lazy<JsonElement> json;

    internal Fields(byte[] text) => json = new(() => Parse(text));

    Fields(JsonElement json) => this.json = new(json);

    public bool Has(string name) => json.Value.ValueKind == JsonValueKind.Object && json.Value.TryGetProperty(name, out var value)
        && value.ValueKind != JsonValueKind.Null;

    public int Number(string name) => Read<int>(name);
    public string Text(string name) => Read<string>(name);
    public ulong[] Ids(string name) => Read<ulong[]>(name);
    public Fields Part(string name) => Member(name) is { ValueKind: JsonValueKind.Object } part ? new(part) : throw new Refusal(Reason.NotPossible);

    /// The array must not contain null. If it may have gaps, read a list.
    public T Read<T>(string name) => Read<T>(Member(name));

    /// For optional members.
    public T Read<T>(string name, T otherwise) => Has(name) ? Read<T>(name) : otherwise;

    JsonElement Member(string name) => Has(name) ? json.Value.GetProperty(name) : throw new Refusal(Reason.NotPossible);

    static T Read<T>(JsonElement element)
    {
        try
        {
            var value = element.Deserialize<T>(GameJson.Options);
            return value == null || value is object?[] items && items.Contains(null) ? throw new Refusal(Reason.NotPossible) : value;
        }
        catch (Exception e) when (e is JsonException or FormatException or OverflowException
            or InvalidOperationException) { throw new Refusal(Reason.NotPossible); }
    }

    static JsonElement Parse(byte[] text)
    {
        try { return text.Length == 0 ? default : JsonElement.Parse(text); }
        catch (JsonException) { throw new Refusal(Reason.NotPossible); }
    }
}
