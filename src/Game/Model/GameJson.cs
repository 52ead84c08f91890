using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Quorvin.Model;

/// How records travel. A member that can't be set doesn't; one that is missing, or of a type that can't be
/// read, keeps what its constructor gave it.
public static class GameJson
{
    static readonly JsonSerializerOptions Members = Options(_ => true);
    static readonly JsonSerializerOptions Fields = Options(member => member.AttributeProvider is FieldInfo);

    /// Reads fields and properties.
    public static T? Read<T>(string json) => JsonSerializer.Deserialize<T>(json, Members);

    /// Reads fields only.
    public static T? ReadFields<T>(string json) => JsonSerializer.Deserialize<T>(json, Fields);

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, Members);

    static JsonSerializerOptions Options(Func<JsonPropertyInfo, bool> travels) => new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new JsonValues() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { type => Choose(type, travels) } },
    };

    static void Choose(JsonTypeInfo type, Func<JsonPropertyInfo, bool> travels)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        for (int i = type.Properties.Count - 1; i >= 0; i--)
        {
            var member = type.Properties[i];
            if (member.Set is not { } set || !travels(member)) type.Properties.RemoveAt(i);
            else if (!member.IsSetNullable)
                member.Set = (record, value) => { if (value != null) set(record, value); };
        }
    }
}
