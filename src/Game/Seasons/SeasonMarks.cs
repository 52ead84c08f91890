using System.Text.RegularExpressions;

namespace Quorvin.Seasons;

/// Markup for the seasons in the pictures of places. In winter, class="winter" display="none" marks parts that
/// exist only then, and data-winter a color that changes. The other seasons work alike.
static partial class SeasonMarks
{
    /// <param name="repaint">Changes all parts that have no color for this season.</param>
    public static string Apply(string drawing, Season season, Func<string, string>? repaint = null)
    {
        string name = TimeOfYear.NameOf(season);
        return Tag().Replace(drawing, found =>
        {
            string tag = found.Value.Replace($"class=\"{name}\" display=\"none\"", "", StringComparison.Ordinal);
            return Regex.Match(tag, $"""data-{name}="([^"]+)""") is { Success: true } own
                ? Color().Replace(tag, own.Groups[1].Value)
                : repaint?.Invoke(tag) ?? tag;
        });
    }

    [GeneratedRegex("<[^>]+>")]
    private static partial Regex Tag();

    [GeneratedRegex("#[0-9A-Fa-f]{6}")]
    public static partial Regex Color();
}
