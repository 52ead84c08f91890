/*
 * Loads the texts of one language from CSV tables into a dictionary and looks them up by key. The
 * constructor reads the Japanese column, and at startup TakeSystemLanguage switches to English on
 * systems that aren't Japanese. SetLanguage loads the tables again and returns to the previous
 * language if that fails. Get, Format and List read from the dictionary, so they follow the
 * language of the last successful load.
 */
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Quorvin.GUI;

/// The texts of the game by their keys, in the player's language.
public sealed class Localize : NonMonoSingleton<Localize>
{
    const string Folder = "texts/keys";
    const string KeyColumn = "Key", Japanese = "Japanese";

    readonly Dictionary<string, string> dictionary = new(StringComparer.Ordinal);

    public Localize() => LoadDictionary();

    /// The column of the tables to read.
    public string Language { get; private set; } = Japanese;

    public bool IsJapanese => Language == Japanese;

    [StartUp(StartUp.BeforeFirstScene)]
    static void TakeSystemLanguage()
    {
        if (CultureInfo.CurrentUICulture.TwoLetterISOLanguageName != "ja") I.SetLanguage("English");
    }

    // Initialized automatically, because tools read layouts with text keys without starting the game.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void ServeLayouts() => Texts.Get = key => I.Get(key);
#pragma warning restore CA2255

    /// Unknown keys are returned unchanged.
    public string Get(string? key)
    {
        if (string.IsNullOrEmpty(key)) return "";
        if (dictionary.TryGetValue(key, out var text)) return text;
        Log.ErrorOnce($"There is no text '{key}'");
        return key;
    }

    /// Returns the unformatted text if it doesn't fit its values.
    public string Format(string key, params object?[] values)
    {
        string text = Get(key);
        // PluralFormat handles patterns such as "{0:day|days}". A translation that refers to a
        // missing value throws a FormatException, which is caught so that a wrong text doesn't
        // stop the caller.
        try { return string.Format(PluralFormat.Instance, text, values); }
        catch (FormatException)
        {
            Log.ErrorOnce($"The text '{key}' asks for other values than the {values.Length} it gets");
            return text;
        }
    }

    /// "Nami, Yui".
    public string List(IEnumerable<string?> things) => string.Join(Get("ListSeparator"), things);

    public bool HasKey(string? key) => !string.IsNullOrEmpty(key) && dictionary.ContainsKey(key);

    public bool SetLanguage(string language)
    {
        if (language == Language) return true;
        string before = Language;
        // Load picks its column by this property, so it must change before the tables are read.
        Language = language;
        if (LoadDictionary()) return true;
        Log.Error($"The language can't be changed to {language}");
        // The failed attempt has already cleared the dictionary, so the old texts must be read
        // again, not just the name of the language restored.
        Language = before;
        LoadDictionary();
        return false;
    }

    bool LoadDictionary()
    {
        dictionary.Clear();
        // All stops at the first table that fails, which can leave the dictionary partly filled.
        return ContentFiles.List(Folder).Where(file => file.EndsWith(".csv")).All(Load);
    }

    bool Load(string file)
    {
        using var stream = ContentFiles.Open(file)!;
        var table = Csv.Read(stream);
        if (table.Columns is not [KeyColumn, ..])
        {
            Log.Error($"{file} has no head line");
            return false;
        }
        int column = Array.IndexOf(table.Columns, Language);
        // Column 0 holds the keys, and a missing language gives -1. Neither can supply texts.
        if (column <= 0)
        {
            Log.Error($"{file} has no texts in {Language}");
            return false;
        }
        foreach (var (line, fields) in table.Rows)
        {
            // A row that ends before this column has no text in the language, so its key stays
            // unknown and Get returns the key itself.
            if (fields.Length <= column) continue;
            // The first text for a key wins, even across tables, because they share one
            // dictionary. A backslash followed by n in a table becomes a real line break.
            if (fields[0] == "") Log.Warning($"{file}:{line}: there is no key");
            else if (!dictionary.TryAdd(fields[0], fields[column].Replace("\\n", "\n"))) Log.Warning($"{file}:{line}: the key '{fields[0]}' is there twice");
        }
        return true;
    }
}
