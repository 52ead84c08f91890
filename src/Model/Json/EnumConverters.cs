using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin;

/// Written by name, read by name or number. Null, and a name that this version doesn't know, is "Unknown" or else the zero value.
sealed class EnumConverters : JsonConverterFactory
{
    public override bool CanConvert(Type type) => type.IsEnum;

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<>).MakeGenericType(type))!;

    sealed class Converter<T> : JsonConverter<T> where T : struct, Enum
    {
        static readonly T Unknown = Enum.TryParse(nameof(Unknown), out T value) ? value : default;

        public override bool HandleNull => true;

        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType == JsonTokenType.Null) return Unknown;
            if (reader.TokenType == JsonTokenType.Number) return (T)Enum.ToObject(type, reader.GetInt64());
            string name = reader.GetString()!;
            if (Enum.TryParse(name, out T value)) return value;
            Log.ErrorOnce($"[GameJson] {type.Name} has no '{name}'");
            return Unknown;
        }

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteStringValue(value.ToString());
    }
}
