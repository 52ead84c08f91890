using System.Globalization;
using System.Numerics;

namespace Quorvin.Dirarorev;

/// The "key=value" arguments of one command. Later ones override earlier ones with the same key; other words are
/// ignored. A value that can't be read is an error in the script, and the command is skipped.
public sealed class Arguments(string[] raw)
{
    readonly Dictionary<string, string> values = Pairs(raw);

    public IReadOnlyList<string> Raw => raw;

    static Dictionary<string, string> Pairs(string[] raw)
    {
        var values = new Dictionary<string, string>();
        foreach (string argument in raw)
            if (argument.Split('=') is [var key, var value]) values[key] = value;
        return values;
    }

    public bool Has(params ReadOnlySpan<string> keys)
    {
        foreach (string key in keys)
            if (values.ContainsKey(key)) return true;
        return false;
    }

    /// The value as written.
    public string Text(string key, string otherwise = "") => values.GetValueOrDefault(key, otherwise);

    /// The value without double quotes.
    public string Path(string key, string otherwise = "") => TextFormater.FormatPath(Text(key, otherwise));

    /// The name of an object. Most commands accept it under both keys.
    public string Target => Path(Has("target") ? "target" : "name");

    public int Int(string key, int otherwise = 0) => Read(key, otherwise, text => int.Parse(text, CultureInfo.InvariantCulture));
    public float Float(string key, float otherwise = 0) => Read(key, otherwise, text => float.Parse(text, CultureInfo.InvariantCulture));
    public bool Bool(string key, bool otherwise = false) => Read(key, otherwise, bool.Parse);

    public float Duration => Float("duration", 1);
    public Vector2 Point => new(Float("x"), Float("y"));

    /// The rotation about the three axes, in degrees.
    public Vector3 Angles => new(Float("x"), Float("y"), Float("z"));

    /// A separate word "true" or "false"; any other separate word counts as false.
    public bool? Switch
    {
        get
        {
            string? word = Array.FindLast(raw, argument => !argument.Contains('='));
            return word == null ? null : bool.TryParse(word, out bool on) && on;
        }
    }

    T Read<T>(string key, T otherwise, Func<string, T> parse)
    {
        if (!values.TryGetValue(key, out var text)) return otherwise;
        try { return parse(text.Trim()); }
        catch (FormatException) { throw new FormatException($"'{key}={text}' cannot be read"); }
    }
}
