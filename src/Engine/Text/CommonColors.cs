/*
 * Finds a color by the name of a public static field of SKColors, ignoring case. Reflection fills
 * the table once, at the first Find; unknown names give null.
 */
using System.Reflection;
using SkiaSharp;

namespace Quorvin.Engine;

/// Colors that texts may name in plain English: "red", "Orange".
static class CommonColors
{
    static readonly Lazy<Dictionary<string, SKColor>> Names = new(() => typeof(SKColors)
        .GetFields(BindingFlags.Public | BindingFlags.Static).Where(f => f.FieldType == typeof(SKColor))
        .ToDictionary(f => f.Name, f => (SKColor)f.GetValue(null)!, StringComparer.OrdinalIgnoreCase));

    public static SKColor? Find(string name) => Names.Value.TryGetValue(name, out var color) ? color : null;
}
