namespace Quorvin;

/// What the girls say outside of stories, from content/story/lines, in the player's language.
static class WrittenLines
{
    /// <param name="column">"character" or "profileId".</param>
    public static string? Find(string file, string column, string who)
    {
        using var content = ContentFiles.Open($"story/lines/{file}.csv");
        if (content == null) return null;
        var table = Csv.Read(content);
        var (person, words) = (Array.IndexOf(table.Columns, column), Array.IndexOf(table.Columns, Localize.I.IsJapanese ? "ja" : "en"));
        return table.Rows.Find(row => row.Fields[person] == who).Fields?[words];
    }
}
