using System.Buffers;
using System.Globalization;
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin;

/// Also reads numbers in strings, and null as zero. Large integers that a 64-bit float can't represent are sent as strings.
sealed class NumberConverter<T> : JsonConverter<T> where T : struct, INumber<T>
{
    public override bool HandleNull => true;

    // The exception contains the position, but never the value, which may be a secret.
    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.Null) return T.Zero;
        if (reader.TokenType is not (JsonTokenType.Number or JsonTokenType.String)) throw new JsonException();
        ReadOnlySpan<byte> digits = reader.HasValueSequence ? reader.ValueSequence.ToArray() : reader.ValueSpan;
        return T.TryParse(digits, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : throw new JsonException();
    }

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options)
    {
        Span<byte> digits = stackalloc byte[40];
        value.TryFormat(digits, out int length, default, CultureInfo.InvariantCulture);
        if (IsRounded(value)) writer.WriteStringValue(digits[..length]);
        else writer.WriteRawValue(digits[..length]);
    }

    static bool IsRounded(T value) => (typeof(T) == typeof(long) || typeof(T) == typeof(ulong))
        && Int128.CreateTruncating(double.CreateTruncating(value)) != Int128.CreateTruncating(value);
}
