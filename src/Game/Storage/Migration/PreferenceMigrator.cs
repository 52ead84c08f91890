/*
 * Carries local settings between devices as one text. Export collects the values named by
 * MigrationManifest and the player's story orders, writes them as JSON, then compresses and
 * encodes them. Import goes the opposite way: Decode, reading the JSON, and ReadWrites, which
 * parses the values into write actions that run afterwards. GetValue and SetValue are
 * counterparts, so a new kind of setting has to be added to both.
 */
using System.Globalization;
using System.Text.Json;

namespace Quorvin.Migration;

/// Exports the player's local data to a text, and imports it on another device.
public static class PreferenceMigrator
{
    const int FormatVersion = 1, OrderSlots = 3;

    public static string Export() => Encode(ExportToJson());

    /// <summary>
    /// The same content as Export, but neither compressed nor encoded; ImportFromJson reads it.
    /// </summary>
    public static string ExportToJson()
    {
        var data = new MigrationDataSet { appVersion = GameDefine.ApplicationVersion, formatVersion = FormatVersion };
        foreach (var info in MigrationManifest.Target.Concat(MigrationManifest.Optional)) Add(info.key, GetValue(info));
        // Story orders are exported only if they exist, while listed settings are exported even
        // when they are missing.
        foreach (string key in StoryOrderKeys().Where(PrefUtil.HasKey)) Add(key, PrefUtil.GetString(key));
        foreach (var info in MigrationManifest.Last) Add(info.key, GetValue(info));
        return GameJson.Write(data);

        void Add(string key, string value) => data.dataList.Add(new() { key = key, value = value });
    }

    /// <summary>
    /// Six keys per story, two for each slot: story 12 gives SuccessOrder12_1,
    /// SuccessOrderName12_1, SuccessOrder12_2 and so on up to slot 3.
    /// </summary>
    static IEnumerable<string> StoryOrderKeys() =>
        from story in Player.SuccessStory.ShowableStories
        from slot in Enumerable.Range(1, OrderSlots)
        from format in new[] { MigrationManifest.SuccessOrderKeyFormat, MigrationManifest.SuccessOrderNameKeyFormat }
        select string.Format(format, story.storyId, slot);

    /// False when there is nothing to import. A damaged text changes nothing.
    public static bool Import(string? encodeString)
    {
        // Bad Base64, broken compression, wrong JSON and unreadable or too large numbers end up
        // here. Other exceptions go on to the caller.
        try { return ImportFromJson(Decode(encodeString)); }
        catch (Exception e) when (e is FormatException or InvalidDataException or JsonException or OverflowException)
        {
            Log.Error($"[PreferenceMigrator] {e.Message}");
            return false;
        }
    }

    /// <summary>
    /// Unlike Import, it lets the exceptions of a damaged text through. False means that the text
    /// is empty or holds no data.
    /// </summary>
    public static bool ImportFromJson(string? jsonString)
    {
        if (string.IsNullOrEmpty(jsonString) || GameJson.ReadFields<MigrationDataSet>(jsonString) is not { } data) return false;
        Log.Info($"[PreferenceMigrator] dataCount=>{data.dataList.Count}");
        // All values are parsed before any is written.
        foreach (var write in ReadWrites(data.dataList).ToList()) write();
        // One save after the last write, not one per value.
        Preferences.Save();
        return true;
    }

    /// <summary>
    /// An iterator, so a value is parsed only when the caller reaches it. Without the ToList there,
    /// a bad value late in the list would throw after earlier ones had been written.
    /// </summary>
    static IEnumerable<Action> ReadWrites(List<MigrationKeyValue> entries)
    {
        // Grouping lets a key occur twice, where ToDictionary alone would throw. The first value
        // counts.
        var values = entries.GroupBy(entry => entry.key).ToDictionary(entry => entry.Key, entry => entry.First().value);
        // Goes by the manifest and not by the text, so the type of a setting is never taken from
        // the import. A key missing from the text leaves the setting as it is.
        foreach (var info in MigrationManifest.Target.Concat(MigrationManifest.Last))
            if (values.TryGetValue(info.key, out var value)) yield return SetValue(info, value);
        // The pattern rejects both a missing key, which gives null, and an empty value.
        foreach (var info in MigrationManifest.Optional)
            if (values.GetValueOrDefault(info.key) is { Length: > 0 } value) yield return SetValue(info, value);
        // The start covers orders and their names. They go through the raw list, so of two entries
        // with the same key the later one stays.
        foreach (var entry in entries.Where(entry => entry.key.StartsWith("SuccessOrder", StringComparison.Ordinal)))
            yield return () => PrefUtil.SetString(entry.key, entry.value);
    }

    /// <summary>
    /// Turns the stored value into text that SetValue can parse. A bool array becomes one byte per
    /// flag in Base64: true, false, true are the bytes 1, 0, 1 and give "AQAB". Pairs that aren't
    /// listed give "".
    /// </summary>
    static string GetValue(MigrationInfo info) => (info.prefType, info.dataType) switch
    {
        (EncryptionType.Plain, DataType.Int) => Text(Preferences.GetInt(info.key)),
        (EncryptionType.Plain, DataType.Float) => Text(Preferences.GetFloat(info.key)),
        (EncryptionType.Plain, DataType.String) => Preferences.GetString(info.key),
        (EncryptionType.Crypted, DataType.Int) => Text(PrefUtil.GetInt(info.key, 0)),
        (EncryptionType.Crypted, DataType.Float) => Text(PrefUtil.GetFloat(info.key, 0)),
        (EncryptionType.Crypted, DataType.Long) => Text(PrefUtil.GetLong(info.key, 0)),
        (EncryptionType.Crypted, DataType.String) => PrefUtil.GetString(info.key),
        (EncryptionType.Crypted, DataType.BoolArray) => Convert.ToBase64String([.. PrefUtil.GetBoolArray(info.key).Select(value => (byte)(value ? 1 : 0))]),
        _ => "",
    };

    /// Parses the value and returns the action that writes it.
    static Action SetValue(MigrationInfo info, string value)
    {
        // An empty text would make the number parsers throw, so it counts as 0. Strings use the
        // unchanged value instead.
        string number = value == "" ? "0" : value;
        switch (info.prefType, info.dataType)
        {
            case (var type, DataType.Int):
                // Parsed here and not inside the returned action, so that "2147483648", one more
                // than an int can hold, throws before anything is written.
                int whole = int.Parse(number, CultureInfo.InvariantCulture);
                return type == EncryptionType.Plain ? () => Preferences.SetInt(info.key, whole) : () => PrefUtil.SetInt(info.key, whole);
            case (var type, DataType.Float):
                float real = float.Parse(number, CultureInfo.InvariantCulture);
                return type == EncryptionType.Plain ? () => Preferences.SetFloat(info.key, real) : () => PrefUtil.SetFloat(info.key, real);
            case (EncryptionType.Crypted, DataType.Long):
                long large = long.Parse(number, CultureInfo.InvariantCulture);
                return () => PrefUtil.SetLong(info.key, large);
            case (var type, DataType.String):
                return type == EncryptionType.Plain ? () => Preferences.SetString(info.key, value) : () => PrefUtil.SetString(info.key, value);
            // Flags are written only if this device already has the key and the value isn't empty.
            // Otherwise the default case applies, which does nothing.
            case (EncryptionType.Crypted, DataType.BoolArray) when PrefUtil.HasKey(info.key) && value != "":
                var flags = PrefUtil.BytesArrayToBools(Convert.FromBase64String(value)).ToArray();
                return () => PrefUtil.SetBoolArray(info.key, flags);
            default: return () => { };
        }
    }

    /// <summary>
    /// Same culture as the parsers in SetValue, so the two devices may use different languages.
    /// </summary>
    static string Text(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);

    /// Base64 that is safe in URLs.
    public static string Encode(string rawString) => Convert.ToBase64String(TextCompressionUtil.Compress(rawString)).Replace('+', '-').Replace('/', '_');

    /// <summary>
    /// Puts back the two characters that Encode replaced: "ab-_" becomes "ab+/". The padding was
    /// never removed, so none has to be added. Empty input gives null, which ImportFromJson answers
    /// with false.
    /// </summary>
    public static string? Decode(string? encodeString) =>
        string.IsNullOrEmpty(encodeString) ? null : TextCompressionUtil.Decompress(Convert.FromBase64String(encodeString.Replace('-', '+').Replace('_', '/')));
}
