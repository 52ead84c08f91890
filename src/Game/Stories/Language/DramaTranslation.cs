/*
 * Puts translated texts into the quoted values of textSet and selector lines and leaves the rest
 * of the script as it is. Speakers go into the messageWindow line before their text. Texts are
 * matched by position alone, so their order must be that of the script.
 */
using System.Text.RegularExpressions;

namespace Quorvin.Dirarorev;

/// Translates a script. Its texts are numbered in order: the lines, and the options of each choice.
public static partial class DramaTranslation
{
    public readonly record struct Line(string Text, string Speaker);

    /// <param name="found">The number of texts in the script.</param>
    public static string Apply(string script, IReadOnlyList<Line> texts, out int found)
    {
        string[] lines = script.Split('\n');
        int said = 0, window = -1;
        for (int i = 0; i < lines.Length; i++)
        {
            if (lines[i].TrimStart().StartsWith("messageWindow ")) window = i;
            if (!Talks().IsMatch(lines[i])) continue;
            lines[i] = Said().Replace(lines[i], match =>
            {
                // Counting goes on after the list is used up, so that the caller can compare the
                // numbers.
                if (said++ >= texts.Count) return match.Value;
                var (text, speaker) = texts[said - 1];
                if (window >= 0) lines[window] = Speaker().Replace(lines[window], speaker);
                // Only the first text after a window names its speaker.
                window = -1;
                // A quote would end the value early. TextFormater.FixTextTags restores it.
                return text.Replace("\"", "<quote>");
            });
        }
        found = said;
        return string.Join('\n', lines);
    }

    [GeneratedRegex(@"^\s*(textSet|selector)\s")]
    private static partial Regex Talks();

    [GeneratedRegex(@"(?<=\btext[1-4]?="")[^""]*")]
    private static partial Regex Said();

    [GeneratedRegex(@"(?<=\bspeaker="")[^""]*")]
    private static partial Regex Speaker();
}
