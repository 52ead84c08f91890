using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin;

/// Writes the name, and reads names or numbers. Null, and a name that this version doesn't know, is "Unknown" or else the zero value.
/// <param name="keepsUnknown">Reads an unknown name as a negative number, which is written as the same name again.</param>
sealed class EnumConverters(bool keepsUnknown) : JsonConverterFactory
{
    public override bool CanConvert(Type type) => type.IsEnum;

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<>).MakeGenericType(type), [keepsUnknown])!;

    sealed class Converter<T>(bool keepsUnknown) : JsonConverter<T> where T : struct, Enum
    {
        static readonly T Unknown = Enum.TryParse(nameof(Unknown), out T value) ? value : default;

        /// The first name has the lowest number.
        static readonly List<string> UnknownNames = [];

        public override bool HandleNull => true;

        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType == JsonTokenType.Null) return Unknown;
            if (reader.TokenType == JsonTokenType.Number) return (T)Enum.ToObject(type, reader.GetInt64());
            string name = reader.GetString()!;
            if (Enum.TryParse(name, out T value)) return value;
            Log.ErrorOnce($"[GameJson] {type.Name} has no '{name}'");
            return keepsUnknown ? NumberOf(name) : Unknown;
        }

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteStringValue(NameOf(value));

        static T NumberOf(string name)
        {
            lock (UnknownNames)
            {
                if (!UnknownNames.Contains(name)) UnknownNames.Add(name);
                return (T)Enum.ToObject(typeof(T), int.MinValue + UnknownNames.IndexOf(name));
            }
        }

        static string NameOf(T value)
        {
            string name = value.ToString();
            if (name[0] != '-') return name;
            lock (UnknownNames) return UnknownNames.ElementAtOrDefault(int.Parse(name) - int.MinValue) ?? name;
        }
    }
}
