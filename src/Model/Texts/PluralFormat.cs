using System.Globalization;

namespace Quorvin.GUI;

/// "{0} {0:day|days}" selects the word for the number. Everything else is formatted as usual.
sealed class PluralFormat : IFormatProvider, ICustomFormatter
{
    public static readonly PluralFormat Instance = new();

    public object? GetFormat(Type? type) => type == typeof(ICustomFormatter) ? this : CultureInfo.InvariantCulture.GetFormat(type);

    public string Format(string? format, object? value, IFormatProvider? provider) =>
        format?.Split('|') is [var one, var many] ? value?.ToString() == "1" ? one : many
        : value is IFormattable formattable ? formattable.ToString(format, CultureInfo.InvariantCulture)
        : value?.ToString() ?? "";
}
