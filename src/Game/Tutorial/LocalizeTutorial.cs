using System.Globalization;

namespace Quorvin.Tutorial;

/// What the announcer says, and how she looks while she says it.
public sealed class LocalizeTutorial : NonMonoSingleton<LocalizeTutorial>
{
    /// <param name="expressionId">0 when nobody is to be seen.</param>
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

    public (string Text, int Expression) Format(string key, params object?[] values)
    {
        var (text, expression) = Get(key);
        return (string.Format(CultureInfo.InvariantCulture, text, values), expression);
    }

    public bool HasKey(string? key) => !string.IsNullOrEmpty(key) && dictionary.ContainsKey(key);

    /// False when there are no texts in that language; the one before stays then.
    public bool SetLanguage(string language)
    {
        if (language == Language) return true;
        if (!Load(language))
        {
            Log.Error($"The tutorial can't change its language to {language}");
            return false;
        }
        Language = language;
        return true;
    }

    bool Load(string language)
    {
        using var file = ContentFiles.Open(TextPath);
        if (file == null) return false;
        var table = Csv.Read(file);
        int key = Array.IndexOf(table.Columns, KeyColumn), text = Array.IndexOf(table.Columns, language),
            expression = Array.IndexOf(table.Columns, ExpressionColumn);
        if (text <= 0)
        {
            Log.Error($"The tutorial has no texts in {language}");
            return false;
        }
        dictionary.Clear();
        foreach (string[] fields in table.Rows.Select(row => row.Fields).Where(fields => fields.Length > text))
        {
            if (!int.TryParse(fields.ElementAtOrDefault(expression), CultureInfo.InvariantCulture, out int face)) face = UsualExpression;
            if (!dictionary.TryAdd(fields[key], new(fields[text].Replace("\\n", "\n"), face)))
                Log.Error($"The tutorial text '{fields[key]}' is there twice");
        }
        return true;
    }
}
