using System.Text.RegularExpressions;

namespace Quorvin.Dirarorev;

/// The lines of a script without block comments, with their line numbers in the file.
public sealed partial class ScriptReader(string name, string script) : StringReader(Comment().Replace(script, BreaksOnly))
{
    // Replaces a line break in a comment, which doesn't end a line in this language.
    const char SwallowedBreak = '\v';

    int line, next = 1;

    public string Place => $"{name}:{line}";

    public override string? ReadLine()
    {
        line = next++;
        if (base.ReadLine() is not { } text) return null;
        next += text.Count(sign => sign == SwallowedBreak);
        return text.Replace($"{SwallowedBreak}", "");
    }

    static string BreaksOnly(System.Text.RegularExpressions.Match comment) => new(SwallowedBreak, comment.Value.Count(sign => sign == '\n'));

    [GeneratedRegex(@"/\*.*?\*/", RegexOptions.Singleline)]
    private static partial Regex Comment();
}
