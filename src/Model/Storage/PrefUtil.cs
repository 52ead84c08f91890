/*
 * Reads and writes encrypted settings through ZDatabase, with a cache per world in front of
 * strings and numbers. A getter answers from the cache, or decrypts the value once and remembers
 * it; a setter updates the cache and writes only if the value differs from the stored one. Bool
 * arrays bypass the cache. After a group of changes, callers use Save and can check its result.
 */
using System.Security.Cryptography;
using Quorvin.Storage;

namespace Quorvin;

/// Encrypted settings of this installation. Values are cached, so repeated access is fast.
public static class PrefUtil
{
    static readonly PerWorld<Dictionary<string, Known>> Cache = new(() => []);

    public static bool HasKey(string key) => Preferences.HasKey(key);

    public static string GetString(string key) => Get(key, "", static (key, _) => ZDatabase.ReadEncString(key));
    public static int GetInt(string key, int defaultValue) => Get(key, defaultValue, ZDatabase.ReadEncInt);
    public static long GetLong(string key, long defaultValue) => Get(key, defaultValue, ZDatabase.ReadEncLong);
    public static float GetFloat(string key, float defaultValue) => Get(key, defaultValue, ZDatabase.ReadEncFloat);

    public static void SetString(string key, string value) => Set(key, value, ZDatabase.WriteEnc);
    public static void SetInt(string key, int value) => Set(key, value, ZDatabase.WriteEnc);
    public static void SetLong(string key, long value) => Set(key, value, ZDatabase.WriteEnc);
    public static void SetFloat(string key, float value) => Set(key, value, ZDatabase.WriteEnc);

    /// <summary>
    /// Each element takes one byte, so true, false, true is stored as 1, 0, 1.
    /// </summary>
    public static void SetBoolArray(string key, IEnumerable<bool> boolArray) =>
        ZDatabase.WriteEnc(key, boolArray.Select(value => (byte)(value ? 1 : 0)).ToArray());

    /// Empty when nothing is stored.
    public static bool[] GetBoolArray(string key) =>
        TryRead<byte[]?>(key, null, static (key, _) => ZDatabase.ReadEncBytes(key), out var bytes) && bytes != null ? [.. BytesArrayToBools(bytes)] : [];

    public static bool[] GetBoolArray(string key, int expectedArrayLength, bool defaultValue) =>
        ExtendLengthForGetBoolArray(GetBoolArray(key), expectedArrayLength, defaultValue);

    /// <summary>
    /// Fills up at the end and never shortens: 2 elements with 4 expected gain two defaults, while
    /// 5 elements come back as the same array.
    /// </summary>
    public static bool[] ExtendLengthForGetBoolArray(bool[] array, int expectedArrayLength, bool defaultValue) =>
        array.Length >= expectedArrayLength ? array : [.. array, .. Enumerable.Repeat(defaultValue, expectedArrayLength - array.Length)];

    public static IEnumerable<bool> BytesArrayToBools(byte[] byteArray) => byteArray.Select(value => value != 0);

    public static void DeleteKey(string key)
    {
        // Without this, the next getter would still return the deleted value from the cache.
        Cache.Value.Remove(key);
        ZDatabase.RemoveField(key);
    }

    /// Also deletes the unencrypted preferences.
    public static void DeleteAll()
    {
        Cache.Value.Clear();
        ZDatabase.RemoveAllFields();
    }

    /// Called before the account is used, because another instance of the game may have created it.
    public static bool TakeOver()
    {
        if (!Preferences.TakeOver()) return false;
        // Values read before the takeover may differ from those that the other instance stored.
        Cache.Value.Clear();
        return true;
    }

    /// Returns whether everything was written.
    public static bool Save() => Preferences.Save();

    static T Get<T>(string key, T defaultValue, Func<string, T, T> read)
    {
        // The cast needs the exact type that was cached, so a key must keep one type: an int read
        // as a long would throw.
        if (Cache.Value.TryGetValue(key, out var known)) return (T)known.Value!;
        // An unreadable value isn't cached, so the next call tries to read it again.
        if (!TryRead(key, defaultValue, read, out var value)) return defaultValue;
        Cache.Value[key] = new(value, HasKey(key));
        return value;
    }

    static void Set<T>(string key, T value, Action<string, T> write)
    {
        // A cached default doesn't count as the same value: if GetInt has returned a default of 5,
        // SetInt with 5 must still write, because nothing is stored yet.
        bool same = Cache.Value.TryGetValue(key, out var known) && known.Stored && Equals(known.Value, value);
        Cache.Value[key] = new(value, Stored: true);
        if (!same) write(key, value);
    }

    /// A damaged value must not break the screen that uses it.
    static bool TryRead<T>(string key, T defaultValue, Func<string, T, T> read, out T value)
    {
        try
        {
            value = read(key, defaultValue);
            return true;
        }
        catch (Exception e) when (e is CryptographicException or FormatException)
        {
            Log.ErrorOnce($"[PrefUtil] {key} cannot be read: {e.Message}");
            value = defaultValue;
            return false;
        }
    }

    /// Also caches default values that aren't stored.
    readonly record struct Known(object? Value, bool Stored);
}
