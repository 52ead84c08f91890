using System.Text.RegularExpressions;

namespace Quorvin.Seasons;

/// What the picture of a place says itself of the seasons. In winter, class="winter" display="none" marks what is there only then,
/// and data-winter the colour of what changes. The same goes for the others.
static partial class SeasonMarks
{
    /// <param name="repaint">For all that has no colour of its own in this season.</param>
    public static string Apply(string drawing, Season season, Func<string, string>? repaint = null)
    {
        string name = TimeOfYear.NameOf(season);
        return Tag().Replace(drawing, found =>
        {
            string tag = found.Value.Replace($"class=\"{name}\" display=\"none\"", "", StringComparison.Ordinal);
            return Regex.Match(tag, $"""data-{name}="([^"]+)""") is { Success: true } own
                ? Colour().Replace(tag, own.Groups[1].Value)
                : repaint?.Invoke(tag) ?? tag;
        });
    }

    [GeneratedRegex("<[^>]+>")]
    private static partial Regex Tag();

    [GeneratedRegex("#[0-9A-Fa-f]{6}")]
    public static partial Regex Colour();
}
