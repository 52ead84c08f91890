namespace Quorvin.Engine;

/// Small values by name that outlast the program: texts, integers and floats. A change is on disk after
/// <see cref="Save"/>, or within a second by itself.
public static class Preferences
{
    static readonly PerWorld<PreferenceStore> Store = new(() => new());

    public static bool HasKey(string key) => Store.Value.Get(key) != null;

    public static string GetString(string key, string defaultValue = "") => Store.Value.Get(key) as string ?? defaultValue;

    public static int GetInt(string key, int defaultValue = 0) => Store.Value.Get(key) as int? ?? defaultValue;

    // A whole float comes back from the file as an integer.
    public static float GetFloat(string key, float defaultValue = 0) => Store.Value.Get(key) switch
    {
        float number => number,
        int number => number,
        _ => defaultValue,
    };

    public static void SetString(string key, string value) => Store.Value.Set(key, value);
    public static void SetInt(string key, int value) => Store.Value.Set(key, value);
    public static void SetFloat(string key, float value) => Store.Value.Set(key, value);

    /// Off is the same as never set.
    public static void SetFlag(string key, bool on) => Store.Value.Set(key, on ? 1 : null);

    public static void DeleteKey(string key) => Store.Value.Set(key, null);
    public static void DeleteAll() => Store.Value.Clear();

    /// What another game has left, if it had the data until now: while it did, nothing was saved here. True when they
    /// were read anew since the last call.
    public static bool TakeOver() => Store.Value.TakeOver();

    /// Costs nothing when nothing has changed. False when something could not be written; the next change tries again.
    public static bool Save() => Store.Value.Save();

    /// The same a moment later, while the game goes on.
    public static void SaveSoon() => Store.Value.SaveSoon();
}
