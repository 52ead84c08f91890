using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Quorvin;

/// How the game and its server write records. Keys are the names of public fields and of properties with a setter,
/// case included; what has no key keeps the value of the constructor, and keys that nobody knows are skipped.
public static class GameJson
{
    public static readonly JsonSerializerOptions Options = With(_ => true);

    /// For what is stored and written again: members and names that this version doesn't know stay as they are.
    public static readonly JsonSerializerOptions Keeping = With(_ => true, keepsUnknown: true);

    static readonly JsonSerializerOptions FieldsOnly = With(member => member.AttributeProvider is FieldInfo);

    /// Throws when the text is no such record.
    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, Options);

    /// What this machine keeps under that name. Where there is nothing, or only something damaged, it begins anew.
    public static T ReadStored<T>(string name, string text) where T : new()
    {
        try { return text == "" ? new() : Read<T>(text) ?? new(); }
        catch (JsonException e)
        {
            Log.ErrorOnce($"{name} begins anew, since it can't be read: {e.Message}");
            return new();
        }
    }

    /// Leaves properties alone.
    public static T? ReadFields<T>(string text) => JsonSerializer.Deserialize<T>(text, FieldsOnly);

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, Options);

    public static byte[] WriteBytes<T>(T value) => JsonSerializer.SerializeToUtf8Bytes(value, Options);

    static JsonSerializerOptions With(Func<JsonPropertyInfo, bool> travels, bool keepsUnknown = false) => new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new NumberConverters(), new EnumConverters(keepsUnknown), new BoolConverter(), new TextConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { type => Choose(type, travels), keepsUnknown ? UnknownMembers.Keep : _ => { } } },
    };

    static void Choose(JsonTypeInfo type, Func<JsonPropertyInfo, bool> travels)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        for (int i = type.Properties.Count - 1; i >= 0; i--)
        {
            var member = type.Properties[i];
            if (member.Set is not { } set || !travels(member)) type.Properties.RemoveAt(i);
            // A null must not end up where the code counts on a value.
            else if (!member.IsSetNullable) member.Set = (record, value) => { if (value != null) set(record, value); };
        }
    }
}
