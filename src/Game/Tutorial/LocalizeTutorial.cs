/*
 * Reads the tutorial's text table on construction and answers look-ups from a dictionary. Load
 * picks the column named like the current language, and Get returns a key's text with the number
 * of her face. An empty or unknown key gives an empty text and face 0, so callers needn't check
 * for null.
 */
using System.Globalization;

namespace Quorvin.Tutorial;

/// The announcer's texts, with her face for each.
public sealed class LocalizeTutorial : NonMonoSingleton<LocalizeTutorial>
{
    /// <param name="expressionId">0 hides her.</param>
    public sealed record LocalizeData(string localizeString, int expressionId);

    const string TextPath = "texts/keys/tutorial.csv", KeyColumn = "Key", ExpressionColumn = "ExpressionIndex";
    const int UsualExpression = 1;

    readonly Dictionary<string, LocalizeData> dictionary = [];

    public LocalizeTutorial() => Load(Language);

    public string Language { get; private set; } = Localize.I.Language;

    public (string Text, int Expression) Get(string? key)
    {
        if (string.IsNullOrEmpty(key)) return ("", 0);
        if (dictionary.TryGetValue(key, out var found)) return (found.localizeString, found.expressionId);
        Log.Error($"There is no tutorial text '{key}'");
        return ("", 0);
    }

    bool Load(string language)
    {
        using var file = ContentFiles.Open(TextPath);
        if (file == null) return false;
        var table = Csv.Read(file);
        int key = Array.IndexOf(table.Columns, KeyColumn), text = Array.IndexOf(table.Columns, language),
            expression = Array.IndexOf(table.Columns, ExpressionColumn);
        // IndexOf gives -1 for a missing language. Column 0 is refused too, so the texts have to
        // stand further right.
        if (text <= 0)
        {
            Log.Error($"The tutorial has no texts in {language}");
            return false;
        }
        dictionary.Clear();
        // Rows that don't reach the language's column are left out: if it is column 3, a row needs
        // at least four fields.
        foreach (string[] fields in table.Rows.Select(row => row.Fields).Where(fields => fields.Length > text))
        {
            // A missing column, a short row and a field that isn't a number all end in face 1. A
            // written 0 is kept and hides her.
            if (!int.TryParse(fields.ElementAtOrDefault(expression), CultureInfo.InvariantCulture, out int face)) face = UsualExpression;
            // The first row with a key wins. A backslash followed by n in the table becomes a line
            // break.
            if (!dictionary.TryAdd(fields[key], new(fields[text].Replace("\\n", "\n"), face)))
                Log.Error($"The tutorial text '{fields[key]}' is there twice");
        }
        return true;
    }
}
