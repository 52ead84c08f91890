/*
 * Stores strings, numbers and byte arrays in the preferences under a field name. A number is
 * written as invariant text, then encoded as UTF-8, encrypted and saved as base64; reading runs
 * the same steps backwards. The typed readers return the caller's default when the field is
 * missing or its text isn't a valid number.
 */
using System.Globalization;

namespace Quorvin.Storage;

/// Encrypted or plain values in the preferences. Every write saves the preferences, removing a value does not.
public static class ZDatabase
{
    public const string PrefixV1 = "V1_", PrefixV2 = "V2_", PrefixV3 = "V3_", PrefixV4 = "V4_", PrefixT2DWidth = "T2DW_", PrefixT2DHeight = "T2DH_";

    static readonly string[] Prefixes = [PrefixV1, PrefixV2, PrefixV3, PrefixV4, PrefixT2DWidth, PrefixT2DHeight];

    public static void WriteEnc(string fieldName, string? value)
    {
        // Encryption has no result for empty content, so an empty string is represented by the
        // absence of its field.
        if (string.IsNullOrEmpty(value)) RemoveField(fieldName);
        else WriteEnc(fieldName, value.StringToBytes()!);
    }

    public static void WriteEnc(string fieldName, int value) => WriteEnc(fieldName, Text(value));
    public static void WriteEnc(string fieldName, long value) => WriteEnc(fieldName, Text(value));
    public static void WriteEnc(string fieldName, float value) => WriteEnc(fieldName, Text(value));

    public static void WriteEnc(string fieldName, byte[] value)
    {
        Store(fieldName, value);
        Preferences.SaveSoon();
    }

    /// <summary>
    /// Encryption returns null for an empty array, which becomes an ArgumentException here, before
    /// the preferences are touched for this field.
    /// </summary>
    static void Store(string fieldName, byte[] value) =>
        Preferences.SetString(fieldName, (value.EncryptWithAES() ?? throw new ArgumentException($"'{fieldName}' has no content")).ToBase64());

    public static byte[]? ReadEncBytes(string fieldName) =>
        Preferences.HasKey(fieldName) ? Preferences.GetString(fieldName).FromBase64().DecryptWithAES() : null;

    public static string ReadEncString(string fieldName) => ReadEncBytes(fieldName).BytesToString();
    public static int ReadEncInt(string fieldName, int defaultValue) => ReadEncString(fieldName).ToInt(defaultValue);
    public static long ReadEncLong(string fieldName, long defaultValue) => ReadEncString(fieldName).ToLong(defaultValue);
    public static float ReadEncFloat(string fieldName, float defaultValue) => ReadEncString(fieldName).ToFloat(defaultValue);

    /// Removes the field of a value or, without a name, all of its fields.
    public static void RemoveField(string fieldName)
    {
        // An exact match deletes only that key. Without one, RemoveField("icon") deletes
        // "V1_icon", "T2DW_icon" and the names with the other prefixes.
        if (Preferences.HasKey(fieldName)) Preferences.DeleteKey(fieldName);
        else foreach (string prefix in Prefixes) Preferences.DeleteKey(prefix + fieldName);
    }

    /// <summary>
    /// The installation's salt is in the same preferences, so it goes too, and the next use of the
    /// default salt creates a new one.
    /// </summary>
    public static void RemoveAllFields() => Preferences.DeleteAll();

    static string Text(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);
}
