/*
 * Chooses the text of each cell for a language, and reports cells without English. Check and Write
 * both go through English, so what is checked is what gets written. Languages other than English
 * get the cells unchanged, except for pages.
 */
namespace Quorvin.Pack;

/// A table in each language.
sealed class TableTexts(Table table, Translations english, Pages pages)
{
    public void Check(Faults faults)
    {
        foreach (var row in table.Rows)
            for (int i = 0; i < table.Columns.Length; i++)
                if (table.Columns[i] == Pages.Member) pages.Check(row.Fields[i], table.Path, row.Line, faults);
                else if (Translations.IsJapanese(row.Fields[i]) && Translations.IsJapanese(English(row, i)))
                    faults.Add(table.Path, row.Line, $"'{table.Columns[i]}' of {table.IdOf(row)} has no English in {PlaceOfEnglish(table.Columns[i])}");
        // A translation counts as used if its id and its column are both in the table, whatever
        // the cell contains.
        var ids = table.Rows.Select(table.IdOf).ToHashSet();
        english.CheckUse((id, column) => ids.Contains(id) && table.Column(column) >= 0, faults);
    }

    public string Write(Language language) => table.Write((row, i) => Text(row, i, language));

    string Text(Csv.Row row, int i, Language language) =>
        table.Columns[i] == Pages.Member ? pages.Text(row.Fields[i], language)
        : language == Language.English ? English(row, i)
        : row.Fields[i];

    string PlaceOfEnglish(string name) => Translations.EnglishOf(name) is var beside && table.Column(beside) >= 0 ? $"'{beside}'" : english.Path;

    // Names have a column with their English beside them; other texts are in the table of translations.
    string English(Csv.Row row, int i)
    {
        string name = table.Columns[i];
        int beside = table.Column(Translations.EnglishOf(name));
        // The column beside comes first, as "englishName" for "name", then the translations. If
        // both lack a text the original is returned, which Check recognizes as Japanese.
        return beside >= 0 && row.Fields[beside] != "" ? row.Fields[beside] : english.Find(table.IdOf(row), name) ?? row.Fields[i];
    }
}
