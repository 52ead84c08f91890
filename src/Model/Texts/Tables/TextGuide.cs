namespace Quorvin.Model.Master;

[MasterTable("text_guides")]
public class TextGuide : MasterRecord
{
    public string word = "";
    public string description = "";
}

/// The glossary: the game's terms and their meanings.
public class MasterTextGuideController : Table<TextGuide>
{
    /// Every glossary word in a text, in reading order. If words overlap, the longer one counts.
    public List<IndexedTextGuideData> SearchTextGuide(string originText)
    {
        var found = ObjectList.Where(row => row.word != "").SelectMany(row => Places(originText, row))
            .OrderByDescending(match => match.WordLength).ThenBy(match => match.startIndex).ToList();
        for (int i = found.Count - 1; i >= 0; i--)
            if (found.Exists(other => other != found[i] && Yields(found[i], other))) found.RemoveAt(i);
        return [.. found.OrderBy(match => match.startIndex)];
    }

    // English words must match completely, and may be capitalized only at the beginning of a sentence.
    static IEnumerable<IndexedTextGuideData> Places(string text, TextGuide row)
    {
        bool apart = !Localize.I.IsJapanese;
        var comparison = apart ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;
        int length = row.word.Length;
        for (int at = text.IndexOf(row.word, comparison); at >= 0; at = text.IndexOf(row.word, at + length, comparison))
            if (!apart || !IsLetter(text, at - 1) && !IsLetter(text, at + length) && !IsPartOfName(text, at, length)) yield return new(row, at);
    }

    static bool IsLetter(string text, int at) => at >= 0 && at < text.Length && char.IsLetter(text[at]);

    // Words in quotation marks are names: "A Swing of Trust" doesn't refer to the term trust.
    static bool IsPartOfName(string text, int at, int length) =>
        text.AsSpan(0, at).Count('"') % 2 == 1 && !(text[at - 1] == '"' && text.AsSpan(at + length) is ['"', ..]);

    static bool Yields(IndexedTextGuideData match, IndexedTextGuideData to) =>
        match.startIndex >= to.startIndex && match.startIndex <= to.EndIndex
        || to.startIndex > match.startIndex && to.startIndex <= match.EndIndex && to.EndIndex >= match.EndIndex;
}
