namespace Quorvin.Model;

/// The glossary: words of the game and what they mean.
[MasterTable("text_guides")]
public class MasterTextGuideController : SOTableController<Master.TextGuide, Master.TextGuideContainer>
{
    /// Every word of the glossary in a text, in reading order. Where words overlap, the longer one stays.
    public List<IndexedTextGuideData> SearchTextGuide(string originText)
    {
        var found = ObjectList.Where(row => row.word != "").SelectMany(row => Places(originText, row))
            .OrderByDescending(match => match.WordLength).ThenBy(match => match.startIndex).ToList();
        for (int i = found.Count - 1; i >= 0; i--)
            if (found.Exists(other => other != found[i] && Yields(found[i], other))) found.RemoveAt(i);
        return [.. found.OrderBy(match => match.startIndex)];
    }

    static IEnumerable<IndexedTextGuideData> Places(string text, Master.TextGuide row)
    {
        for (int at = text.IndexOf(row.word, StringComparison.Ordinal); at >= 0; at = text.IndexOf(row.word, at + row.word.Length, StringComparison.Ordinal))
            yield return new(row, at);
    }

    static bool Yields(IndexedTextGuideData match, IndexedTextGuideData to) =>
        match.startIndex >= to.startIndex && match.startIndex <= to.EndIndex
        || to.startIndex > match.startIndex && to.startIndex <= match.EndIndex && to.EndIndex >= match.EndIndex;
}
