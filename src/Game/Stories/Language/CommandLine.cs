using System.Text.RegularExpressions;

namespace Quorvin.Dirarorev;

/// A line of a script that is a command, with its arguments as they are written.
public sealed partial record CommandLine(string Name, string[] Arguments)
{
    /// Null for other lines. The line must not start with spaces.
    public static CommandLine? Parse(string line)
    {
        if (First().Match(line) is not { Success: true } name) return null;
        var arguments = new List<string>();
        for (var next = Next().Match(line, name.Length); next.Success; next = next.NextMatch()) arguments.Add(next.Groups[1].Value);
        return new(name.Groups[1].Value, [.. arguments]);
    }

    [GeneratedRegex(@"^([a-zA-Z]\w*)\s*")]
    private static partial Regex First();

    [GeneratedRegex(@"\G(\s*[^,]+),?\s*")]
    private static partial Regex Next();
}
