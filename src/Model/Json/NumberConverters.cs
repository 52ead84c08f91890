/*
 * Hands GameJson a NumberConverter for each supported number type.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin;

sealed class NumberConverters : JsonConverterFactory
{
    /// <summary>
    /// The converters hold no state, so one instance per type serves all options. Types not listed,
    /// such as decimal, are left to the serializer's own converters.
    /// </summary>
    static readonly Dictionary<Type, JsonConverter> Known = new()
    {
        [typeof(byte)] = new NumberConverter<byte>(),
        [typeof(short)] = new NumberConverter<short>(),
        [typeof(int)] = new NumberConverter<int>(),
        [typeof(uint)] = new NumberConverter<uint>(),
        [typeof(long)] = new NumberConverter<long>(),
        [typeof(ulong)] = new NumberConverter<ulong>(),
        [typeof(float)] = new NumberConverter<float>(),
        [typeof(double)] = new NumberConverter<double>(),
    };

    public override bool CanConvert(Type type) => Known.ContainsKey(type);

    /// <summary>
    /// The lookup succeeds because the serializer asks only for types that CanConvert accepted.
    /// </summary>
    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) => Known[type];
}
