using System.Globalization;
using System.Numerics;

namespace Quorvin.Storage;

/// Values in the preferences, encrypted or plain. Every write saves the preferences, a removal does not.
public static class ZDatabase
{
    public const string STR_PrefixFormat = "{0}{1}";
    public const string PrefixV1 = "V1_", PrefixV2 = "V2_", PrefixV3 = "V3_", PrefixV4 = "V4_", PrefixT2DWidth = "T2DW_", PrefixT2DHeight = "T2DH_";

    static readonly string[] Prefixes = [PrefixV1, PrefixV2, PrefixV3, PrefixV4, PrefixT2DWidth, PrefixT2DHeight];

    public static void WriteEnc(string fieldName, string? value)
    {
        if (string.IsNullOrEmpty(value)) RemoveField(fieldName);
        else WriteEnc(fieldName, value.StringToBytes()!);
    }

    public static void WriteEnc(string fieldName, int value) => WriteEnc(fieldName, Text(value));
    public static void WriteEnc(string fieldName, long value) => WriteEnc(fieldName, Text(value));
    public static void WriteEnc(string fieldName, float value) => WriteEnc(fieldName, Text(value));
    public static void WriteEnc(string fieldName, bool value) => WriteEnc(fieldName, Text(value));
    public static void WriteEnc(string fieldName, Guid value) => WriteEnc(fieldName, Text(value));
    public static void WriteEnc(string fieldName, Vector2 value) => WriteEnc(Parts(fieldName, value.X, value.Y));
    public static void WriteEnc(string fieldName, Vector3 value) => WriteEnc(Parts(fieldName, value.X, value.Y, value.Z));
    public static void WriteEnc(string fieldName, Vector4 value) => WriteEnc(Parts(fieldName, value.X, value.Y, value.Z, value.W));

    public static void WriteEnc(string fieldName, byte[] value)
    {
        Store(fieldName, value);
        Preferences.Save();
    }

    public static void WriteEnc(IReadOnlyDictionary<string, string> fields) =>
        WriteEnc(fields.ToDictionary(field => field.Key, field => field.Value.StringToBytes()!));

    public static void WriteEnc(IReadOnlyDictionary<string, byte[]> fields)
    {
        foreach (var (name, value) in fields) Store(name, value);
        Preferences.Save();
    }

    static void Store(string fieldName, byte[] value) =>
        Preferences.SetString(fieldName, (value.EncryptWithAES() ?? throw new ArgumentException($"'{fieldName}' has no content")).ToBase64());

    public static byte[]? ReadEncBytes(string fieldName) =>
        Preferences.HasKey(fieldName) ? Preferences.GetString(fieldName).FromBase64().DecryptWithAES() : null;

    public static string ReadEncString(string fieldName) => ReadEncBytes(fieldName).BytesToString();
    public static int ReadEncInt(string fieldName, int defaultValue) => ReadEncString(fieldName).ToInt(defaultValue);
    public static long ReadEncLong(string fieldName, long defaultValue) => ReadEncString(fieldName).ToLong(defaultValue);
    public static float ReadEncFloat(string fieldName, float defaultValue) => ReadEncString(fieldName).ToFloat(defaultValue);

    public static void Write(string fieldName, string? value)
    {
        if (string.IsNullOrEmpty(value)) RemoveField(fieldName);
        else Write(new Dictionary<string, string> { [fieldName] = value });
    }

    public static void Write(string fieldName, byte[] value) => Write(fieldName, value.ToBase64());
    public static void Write(string fieldName, int value) => Write(fieldName, Text(value));
    public static void Write(string fieldName, float value) => Write(fieldName, Text(value));
    public static void Write(string fieldName, bool value) => Write(fieldName, Text(value));
    public static void Write(string fieldName, Guid value) => Write(fieldName, Text(value));
    public static void Write(string fieldName, Vector2 value) => Write(Parts(fieldName, value.X, value.Y));
    public static void Write(string fieldName, Vector3 value) => Write(Parts(fieldName, value.X, value.Y, value.Z));
    public static void Write(string fieldName, Vector4 value) => Write(Parts(fieldName, value.X, value.Y, value.Z, value.W));

    public static void Write(IReadOnlyDictionary<string, byte[]> fields) =>
        Write(fields.ToDictionary(field => field.Key, field => field.Value.BytesToString()));

    public static void Write(IReadOnlyDictionary<string, string> fields)
    {
        foreach (var (name, value) in fields) Preferences.SetString(name, value);
        Preferences.Save();
    }

    /// Removes the entry of that name or, without one, those of a value that lies in several.
    public static void RemoveField(string fieldName)
    {
        if (Preferences.HasKey(fieldName)) Preferences.DeleteKey(fieldName);
        else foreach (string prefix in Prefixes) Preferences.DeleteKey(prefix + fieldName);
    }

    public static void RemoveAllFields() => Preferences.DeleteAll();

    static Dictionary<string, string> Parts(string fieldName, params ReadOnlySpan<float> numbers)
    {
        var parts = new Dictionary<string, string>();
        for (int i = 0; i < numbers.Length; i++) parts[Prefixes[i] + fieldName] = Text(numbers[i]);
        return parts;
    }

    static string Text(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);
    static string Text(bool value) => value ? "1" : "0";
    static string Text(Guid value) => value.ToByteArray().ToBase64();
}
