using System.Globalization;

namespace Quorvin.GUI;

/// "{0} {0:day|days}" has the word that fits the number. All else is formatted as anywhere.
sealed class PluralFormat : IFormatProvider, ICustomFormatter
{
    public static readonly PluralFormat Instance = new();

    public object? GetFormat(Type? type) => type == typeof(ICustomFormatter) ? this : CultureInfo.InvariantCulture.GetFormat(type);

    public string Format(string? format, object? value, IFormatProvider? provider) =>
        format?.Split('|') is [var one, var many] ? value?.ToString() == "1" ? one : many
        : value is IFormattable formattable ? formattable.ToString(format, CultureInfo.InvariantCulture)
        : value?.ToString() ?? "";
}
