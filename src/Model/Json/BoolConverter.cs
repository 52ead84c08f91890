/*
 * Reads booleans leniently for GameJson but writes only true or false, so a 1 that was read is
 * written as true.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin;

/// Also accepts 0 and 1, and reads null as false.
sealed class BoolConverter : JsonConverter<bool>
{
    public override bool HandleNull => true;

    /// <summary>
    /// Any number except 0 is true, even 0.5. Strings end in GetBoolean, which throws.
    /// </summary>
    public override bool Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
    {
        JsonTokenType.Null => false,
        JsonTokenType.Number => reader.GetDouble() != 0,
        _ => reader.GetBoolean(),
    };

    public override void Write(Utf8JsonWriter writer, bool value, JsonSerializerOptions options) => writer.WriteBooleanValue(value);
}
