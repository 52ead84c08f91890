/*
 * Finds a parser by the type of the field and applies it to the text. Common types have one in the
 * table; for others ParserOf makes one at the first request, and the table keeps it for later
 * ones. Bad text throws an exception, whose message the layout reader reports with the line. Pair
 * and Number also serve placement attributes directly.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Numerics;
using System.Reflection;
using SkiaSharp;

namespace Quorvin.Engine;

/// Converts the text of layout files into values. A type takes part if it has a static Parse(string).
public static class Values
{
    const float Largest = 1e6f;     // no position or size is larger, and code that counts up to such a number would never end

    /// <summary>
    /// Numbers are read with the invariant culture, so "1.5" means the same on every system.
    /// </summary>
    static readonly ConcurrentDictionary<Type, Func<string, object?>> Parsers = new()
    {
        [typeof(string)] = text => text,
        [typeof(bool)] = text => bool.Parse(text),
        [typeof(int)] = text => int.Parse(text, CultureInfo.InvariantCulture),
        [typeof(long)] = text => long.Parse(text, CultureInfo.InvariantCulture),
        [typeof(float)] = text => Number(text),
        [typeof(double)] = text => double.Parse(text, CultureInfo.InvariantCulture),
        [typeof(Vector2)] = text => Pair(text),
        [typeof(Vector4)] = text => Four(text),
        [typeof(Padding)] = text => Sides(text),
        [typeof(SceneObject)] = Layouts.Get,
        [typeof(SKColor)] = text => Theme.Color(text),
    };

    public static object? Parse(Type type, string text) =>
        Parsers.GetOrAdd(Nullable.GetUnderlyingType(type) ?? type, ParserOf)(text);

    static Func<string, object?> ParserOf(Type type)
    {
        if (type.IsEnum)
            return text => Enum.TryParse(type, text, ignoreCase: true, out var value) ? value : throw new FormatException($"there is no {type.Name} '{text}'");
        // Without DoNotWrapExceptions, the fault would show the general message of the reflection
        // call instead of the parser's own.
        if (type.GetMethod("Parse", BindingFlags.Static | BindingFlags.Public, [typeof(string)]) is { } own)
            return text => own.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [text], null);
        throw new FormatException($"layouts cannot hold a {type.Name}");
    }

    /// <summary>
    /// The range includes both ends. It also rejects NaN, which fails any comparison, and infinity.
    /// </summary>
    public static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture) is >= -Largest and <= Largest and var number
        ? number : throw new FormatException($"'{text}' is too large a number");

    /// Separated by commas, spaces or, as in "176x56", an x.
    public static float[] Numbers(string text) => Array.ConvertAll(text.Split([',', 'x', ' '], StringSplitOptions.RemoveEmptyEntries), Number);

    /// <summary>
    /// "8" gives (8, 8) and "176x56" gives (176, 56). Empty text has no numbers and throws.
    /// </summary>
    public static Vector2 Pair(string text) => Numbers(text) switch
    {
        [var both] => new(both),
        [var x, var y] => new(x, y),
        _ => throw new FormatException($"'{text}' is not one or two numbers"),
    };

    static Vector4 Four(string text) =>
        Numbers(text) is [var x, var y, var z, var w] ? new(x, y, z, w) : throw new FormatException($"'{text}' is not four numbers");

    /// <summary>
    /// The order is left, top, right, bottom. "10 4" means 10 on the left and right, 4 at the top
    /// and bottom; three numbers throw.
    /// </summary>
    static Padding Sides(string text) => Numbers(text) switch
    {
        [var all] => new(all, all, all, all),
        [var x, var y] => new(x, y, x, y),
        [var left, var top, var right, var bottom] => new(left, top, right, bottom),
        _ => throw new FormatException($"'{text}' is not one, two or four numbers"),
    };
}
