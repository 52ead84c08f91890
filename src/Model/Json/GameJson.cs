using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Quorvin;

/// The JSON format of the game and its server. Keys are the case-sensitive names of public fields and of properties
/// with a setter; members without a key keep their initial values, and unknown keys are skipped.
public static class GameJson
{
    public static readonly JsonSerializerOptions Options = With(_ => true);

    /// For data that is saved again: unknown members and names are kept.
    public static readonly JsonSerializerOptions Keeping = With(_ => true, keepsUnknown: true);

    static readonly JsonSerializerOptions FieldsOnly = With(member => member.AttributeProvider is FieldInfo);

    /// Throws when the text is not a valid record.
    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, Options);

    /// Reads a record from the local storage. If it is missing or damaged, creates a new one.
    public static T ReadStored<T>(string name, string text) where T : new()
    {
        try { return text == "" ? new() : Read<T>(text) ?? new(); }
        catch (JsonException e)
        {
            Log.ErrorOnce($"{name} begins anew, since it can't be read: {e.Message}");
            return new();
        }
    }

    /// Ignores properties.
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
            // Prevents null in members that are not nullable.
            else if (!member.IsSetNullable) member.Set = (record, value) => { if (value != null) set(record, value); };
        }
    }
}
