using System.Text.Json.Nodes;
using Quorvin.LocalServer;

namespace Quorvin.Pack;

/// A record of the game server with the texts of a language. Objects are identified by their first member, plain texts by their
/// index in the list, and the record itself needs no identification. "variations.description" is a text of the objects in a list
/// "variations".
sealed class RecordTexts(JsonObject record, string path, string source, Pages pages, Faults faults)
{
    public void Translate(Language language, Translations english)
    {
        if (language == Language.English) english.CheckUse((id, field) => Place(id, field) is { } place && Replace(place, english.Find(id, field)!), faults);
        Finish(record, language);
    }

    // Tables write line breaks as in code, records contain real ones.
    static bool Replace(JsonNode place, string text)
    {
        place.ReplaceWith(text.Replace("\\n", "\n"));
        return true;
    }

    JsonNode? Place(string id, string field)
    {
        if (field.Split('.') is [var list, var member])
            return Below(record, list).Select(thing => Member(thing, id, member)).FirstOrDefault(found => found != null);
        if (id == "") return record[field];
        if (record[field] is JsonArray texts && int.TryParse(id, out int index)) return texts[index];
        return record.SelectMany(entry => Things(entry.Value)).Select(thing => Member(thing, id, field)).FirstOrDefault(found => found != null);
    }

    static JsonNode? Member(JsonObject thing, string id, string name) => thing.FirstOrDefault().Value?.ToString() == id ? thing[name] : null;

    static IEnumerable<JsonObject> Things(JsonNode? node) => node is JsonObject one ? [one] : node is JsonArray list ? list.OfType<JsonObject>() : [];

    static IEnumerable<JsonObject> Below(JsonNode? node, string list) => node switch
    {
        JsonObject thing => Things(thing[list]).Concat(thing.SelectMany(entry => Below(entry.Value, list))),
        JsonArray things => things.SelectMany(thing => Below(thing, list)),
        _ => [],
    };

    // Adds the pages, and reports remaining Japanese text in the English game.
    void Finish(JsonNode node, Language language)
    {
        if (node is JsonObject thing)
            foreach (var (name, value) in thing.ToArray())
                if (name == Pages.Member && value is JsonValue page) ReplacePage(page, language);
                else if (value != null && !thing.ContainsKey(Translations.EnglishOf(name))) Finish(value, language);
        if (node is JsonArray list)
            foreach (var item in list.ToArray())
                if (item != null) Finish(item, language);
        if (language == Language.English && node is JsonValue text && Translations.IsJapanese(text.ToString()))
            faults.Add(path, LineOf(text.ToString()), $"'{text}' has no English in {Translations.PathOf(ServerRecords.TextsOf(path))}");
    }

    void ReplacePage(JsonValue page, Language language)
    {
        if (language == Language.Japanese) pages.Check(page.ToString(), path, LineOf(page.ToString()), faults);
        page.ReplaceWith(pages.Text(page.ToString(), language));
    }

    int LineOf(string text) => SourceFiles.LineOf(source, text);
}
