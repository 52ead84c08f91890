/*
 * Lets string members accept scalar values of other kinds; writing always gives a JSON string.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin;

/// Reads numbers and booleans as strings.
sealed class TextConverter : JsonConverter<string>
{
    public override string? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.String) return reader.GetString();
        // Consumes the whole value, even an object or array, which is then rejected. The raw text
        // keeps the spelling: 1.50 becomes "1.50", not "1.5".
        using var value = JsonDocument.ParseValue(ref reader);
        return value.RootElement.ValueKind is JsonValueKind.Number or JsonValueKind.True or JsonValueKind.False
            ? value.RootElement.GetRawText()
            : throw new JsonException();
    }

    public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteStringValue(value);
}
