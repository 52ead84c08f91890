using System.Globalization;

namespace Quorvin;

/// What the leader of another school says.
public static class SisterWords
{
    public enum Occasion { Asks, Accepts, Practice }

    /// Nothing of a school that has no words.
    public static string? Of(Friendship school, Occasion occasion)
    {
        using var file = ContentFiles.Open($"story/lines/sister_{occasion.ToString().ToLowerInvariant()}.csv");
        if (file == null) return null;
        var table = Csv.Read(file);
        int words = Array.IndexOf(table.Columns, Localize.I.Language == "Japanese" ? "ja" : "en");
        return table.Rows.Find(row => row.Fields[0] == school.id.ToString(CultureInfo.InvariantCulture)) is { } row
            ? Localize.I.Format("SisterSchoolSaid", school.name, row.Fields[words]) : null;
    }

    public static string Above(string text, Friendship school, Occasion occasion) => Of(school, occasion) is { } words ? $"{words}\n\n{text}" : text;
    public static string Below(string text, Friendship school, Occasion occasion) => Of(school, occasion) is { } words ? $"{text}\n\n{words}" : text;
}
