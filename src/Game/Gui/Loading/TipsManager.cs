namespace Quorvin.Manager;

/// The tips of the loading screens, each with the tags of the screens that it suits.
public static class TipsManager
{
    public enum Type { Sentence, Comic, Charaintro }

    /// These tags enclose the number of a comic, or the profile id of a girl.
    public const string ComicTagStart = "<comic>", ComicTagEnd = "</comic>", ComicPath = "TipsComic/TipsComic{0:D3}";
    public const string CharaintroTagStart = "<charaintro>", CharaintroTagEnd = "</charaintro>";

    const string TipsPath = "story/tips.csv";

    sealed record Tip(string Text, Type Type, string[] Tags);

    static readonly PerWorld<List<Tip>?> Tips = new(() => null);

    /// Reads the tips if that hasn't been done yet. False when there are none.
    public static bool Standby()
    {
        if (Tips.Value != null) return true;
        using var file = ContentFiles.Open(TipsPath);
        if (file == null) return false;
        var table = Csv.Read(file);
        int tags = Array.IndexOf(table.Columns, "tags"), text = Array.IndexOf(table.Columns, Localize.I.IsJapanese ? "text" : "text_en");
        Tips.Value = [.. table.Rows.Select(row => row.Fields).Where(fields => fields.Length > text)
            .Select(fields => new Tip(fields[text].Replace("\\n", "\n"), GetType(fields[text]),
                fields[tags].Split(' ', StringSplitOptions.RemoveEmptyEntries)))];
        return true;
    }

    /// <param name="tag">Null for any tip.</param>
    public static string? PickTip(string? tag, bool selectFromSentences)
    {
        if (!Standby()) return null;
        return Tips.Value!.FindAll(tip => (string.IsNullOrEmpty(tag) || tip.Tags.Contains(tag)) && (!selectFromSentences || tip.Type == Type.Sentence))
            .Sample()?.Text;
    }

    public static Type GetType(string? source)
    {
        string text = source?.Replace(" ", "") ?? "";
        return text.Contains(ComicTagStart) ? Type.Comic : text.Contains(CharaintroTagStart) ? Type.Charaintro : Type.Sentence;
    }
}
