using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin;

/// Data that only one kind of match needs. The folder of its mode gives each part a name, which is also used to store it:
/// <code>
/// extension(MatchConfirmationScene.Argument match)
/// {
/// public ArgLeague? argLeague { get => match.Part&lt;ArgLeague>(); set => match.Keep(value); }
/// }
/// </code>
public abstract class MatchParts
{
    [JsonInclude, JsonExtensionData]
    Dictionary<string, object?> parts = [];

    public T? Part<T>([CallerMemberName] string name = "") where T : class
    {
        if (parts.GetValueOrDefault(name) is JsonElement stored) parts[name] = stored.Deserialize<T>(GameJson.Options);
        return (T?)parts.GetValueOrDefault(name);
    }

    public void Keep(object? part, [CallerMemberName] string name = "") => parts[name] = part;
}
