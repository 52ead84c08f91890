/*
 * Supplies the converters that GameJson uses for strings, primitives and enums. The factory claims
 * a type in CanConvert, then CreateConverter makes Text, Flag, Number or Name for it. Reading is
 * lenient about the token's kind, while writing gives one plain form per type. The converters keep
 * no state.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// Plain values as servers send them: a number may come as a text, a name may be new, and null stands for zero.
sealed class JsonValues : JsonConverterFactory
{
    /// <summary>
    /// Decimal is not a primitive type in .NET, so it keeps the serializer's own converter.
    /// </summary>
    public override bool CanConvert(Type type) => type.IsPrimitive || type.IsEnum || type == typeof(string);

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options)
    {
        if (type == typeof(string)) return new Text();
        if (type == typeof(bool)) return new Flag();
        // Bool has to be taken out before this line: it is primitive but doesn't satisfy INumber,
        // so building Number for it would throw.
        return (JsonConverter)Activator.CreateInstance((type.IsEnum ? typeof(Name<>) : typeof(Number<>)).MakeGenericType(type))!;
    }

    sealed class Text : JsonConverter<string>
    {
        /// <summary>
        /// Other tokens keep their JSON source: 12 becomes "12", and an object becomes its whole
        /// text.
        /// </summary>
        public override string? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.TokenType == JsonTokenType.String ? reader.GetString() : JsonElement.ParseValue(ref reader).GetRawText();

        public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteStringValue(value);
    }

    sealed class Flag : JsonConverter<bool>
    {
        public override bool HandleNull => true;

        /// <summary>
        /// A number is true unless it is 0. Of texts, only the exact "true" counts; null ends in
        /// the last arm as false.
        /// </summary>
        public override bool Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
        {
            JsonTokenType.Number => reader.GetDouble() != 0,
            JsonTokenType.String => reader.ValueTextEquals("true"),
            _ => reader.TokenType == JsonTokenType.True,
        };

        public override void Write(Utf8JsonWriter writer, bool value, JsonSerializerOptions options) => writer.WriteBooleanValue(value);
    }

    sealed class Number<T> : JsonConverter<T> where T : struct, INumber<T>
    {
        public override bool HandleNull => true;

        /// <summary>
        /// Integers are tried first because a double can't hold every long id. Values out of range
        /// stop at the type's limit, so 300 read into a byte gives 255, and 2.7 read into an int
        /// gives 2.
        /// </summary>
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
        {
            JsonTokenType.Number when reader.TryGetInt64(out long whole) => T.CreateSaturating(whole),
            JsonTokenType.Number when reader.TryGetUInt64(out ulong large) => T.CreateSaturating(large),
            JsonTokenType.Number => T.CreateSaturating(reader.GetDouble()),
            JsonTokenType.String => Parse(reader.GetString()!),
            JsonTokenType.Null => T.Zero,
            _ => throw new JsonException(),
        };

        // Whoever reads numbers as doubles would lose the last digits of a long id.
        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options)
        {
            // 9007199254740993 comes back from double as 9007199254740992, so it is written as
            // text, which Read accepts again.
            if (value is long or ulong && T.CreateSaturating(double.CreateSaturating(value)) != value)
                writer.WriteStringValue(value.ToString(null, CultureInfo.InvariantCulture));
            else
                writer.WriteRawValue(value.ToString(null, CultureInfo.InvariantCulture));
        }

        /// <summary>
        /// Stricter than number tokens: the text "300" for a byte or "2.7" for an int throws
        /// instead of being fitted.
        /// </summary>
        static T Parse(string text) => T.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value
            : text == "" ? T.Zero : throw new JsonException($"'{text}' is no number");
    }

    sealed class Name<T> : JsonConverter<T> where T : struct, System.Enum
    {
        public override bool HandleNull => true;

        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            // The number isn't checked against the members, so the result may have no name.
            if (reader.TokenType == JsonTokenType.Number) return (T)System.Enum.ToObject(type, reader.GetInt64());
            if (reader.TokenType != JsonTokenType.String) return default;
            string name = reader.GetString()!;
            // Case matters. TryParse takes digits too, so "2" gives the value 2.
            if (System.Enum.TryParse(name, out T value)) return value;
            Log.ErrorOnce($"[GameJson] {type.Name} has no '{name}'");
            // The zero value need not be a member: Condition has none.
            return default;
        }

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteStringValue(value.ToString());
    }
}
