namespace Quorvin.Engine;

/// Small values by name that are kept between runs: texts, integers and floats. Changes are written by <see cref="Save"/>, or by
/// themselves within a second.
public static class Preferences
{
    static readonly PerWorld<PreferenceStore> Store = new(() => new());

    public static string[] Keys => Store.Value.Keys;

    public static bool HasKey(string key) => Store.Value.Get(key) != null;

    public static string GetString(string key, string defaultValue = "") => Store.Value.Get(key) as string ?? defaultValue;

    public static int GetInt(string key, int defaultValue = 0) => Store.Value.Get(key) as int? ?? defaultValue;

    // A float without decimals is read from the file as an integer.
    public static float GetFloat(string key, float defaultValue = 0) => Store.Value.Get(key) switch
    {
        float number => number,
        int number => number,
        _ => defaultValue,
    };

    public static void SetString(string key, string value) => Store.Value.Set(key, value);
    public static void SetInt(string key, int value) => Store.Value.Set(key, value);
    public static void SetFloat(string key, float value) => Store.Value.Set(key, value);

    /// Off is the same as not set.
    public static void SetFlag(string key, bool on) => Store.Value.Set(key, on ? 1 : null);

    public static void DeleteKey(string key) => Store.Value.Set(key, null);
    public static void DeleteAll() => Store.Value.Clear();

    /// Reads the changes of another game that was using the data until now, while nothing could be saved here. Returns true if
    /// the data was read again since the last call.
    public static bool TakeOver() => Store.Value.TakeOver();

    /// Does nothing if nothing has changed. Returns false if something couldn't be written; the next change tries again.
    public static bool Save() => Store.Value.Save();

    /// The same in the background.
    public static void SaveSoon() => Store.Value.SaveSoon();
}
