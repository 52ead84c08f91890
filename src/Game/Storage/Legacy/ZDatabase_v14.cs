/*
 * Reads and writes preference values in the older layout, plain or encrypted. Encrypted values are
 * first turned into text, then encrypted by crypt and stored as a string; reading goes the
 * opposite way through ReadEncString. Vectors are split into one float per component, each under
 * its own prefixed name. Every write ends in Save, which stores the preferences at once. The key
 * in crypt is the only state of an instance, and it must be the one that the stored values were
 * encrypted with.
 */
using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Storage;

/// Values in the preferences as an older version of the game kept them.
public sealed class ZDatabase_v14
{
    /// <summary>
    /// The position is the component: X, Y, Z, W. Writing and reading both depend on this order,
    /// and no vector can have more parts than there are prefixes.
    /// </summary>
    static readonly string[] Prefixes = [ZDatabase.PrefixV1, ZDatabase.PrefixV2, ZDatabase.PrefixV3, ZDatabase.PrefixV4];

    /// <summary>
    /// Starts with the key from the build settings, until ChangeDBKey replaces it.
    /// </summary>
    RijndaelCrypt crypt = new(BuildSettings.Get("LegacyPreferenceKey"));

    /// <summary>
    /// Changes the key for later calls only. Stored values aren't encrypted again, so they still
    /// need the key they were written with.
    /// </summary>
    public void ChangeDBKey(byte[] newKey)
    {
        // Checked before the assignment, so a key that is too short leaves the current one in use.
        if (newKey.Length < 32) throw new ArgumentException("Database key must be at least 32 bytes");
        crypt = new(newKey);
    }

    public void WriteEnc(string fieldName, string value) => Write(fieldName, crypt.EncryptToString(value));
    /// <summary>
    /// The invariant culture keeps the text independent of the device's language: 0.5 is "0.5" and
    /// never "0,5", which ReadEncFloat couldn't read back as the same number.
    /// </summary>
    public void WriteEnc(string fieldName, int value) => WriteEnc(fieldName, value.ToString(CultureInfo.InvariantCulture));
    public void WriteEnc(string fieldName, float value) => WriteEnc(fieldName, value.ToString(CultureInfo.InvariantCulture));
    public void WriteEnc(string fieldName, bool value) => WriteEnc(fieldName, value ? "1" : "0");
    public void WriteEnc(string fieldName, byte[] value) => WriteEnc(fieldName, Convert.ToBase64String(value));
    public void WriteEnc(string fieldName, Guid value) => WriteEnc(fieldName, value.ToString());
    /// <summary>
    /// WriteParts takes a writer of floats, so this picks the float overload of WriteEnc, and each
    /// component is encrypted separately.
    /// </summary>
    public void WriteEnc(string fieldName, Vector2 value) => WriteParts(fieldName, WriteEnc, value.X, value.Y);
    public void WriteEnc(string fieldName, Vector3 value) => WriteParts(fieldName, WriteEnc, value.X, value.Y, value.Z);
    public void WriteEnc(string fieldName, Vector4 value) => WriteParts(fieldName, WriteEnc, value.X, value.Y, value.Z, value.W);

    public void Write(string fieldName, string value) => Save(Preferences.SetString, fieldName, value);
    public void Write(string fieldName, int value) => Save(Preferences.SetInt, fieldName, value);
    public void Write(string fieldName, float value) => Save(Preferences.SetFloat, fieldName, value);
    /// <summary>
    /// Stored as an int, which ReadBool compares with 1.
    /// </summary>
    public void Write(string fieldName, bool value) => Write(fieldName, value ? 1 : 0);
    public void Write(string fieldName, byte[] value) => Write(fieldName, Convert.ToBase64String(value));
    public void Write(string fieldName, Guid value) => Write(fieldName, value.ToString());
    public void Write(string fieldName, Vector2 value) => WriteParts(fieldName, Write, value.X, value.Y);
    public void Write(string fieldName, Vector3 value) => WriteParts(fieldName, Write, value.X, value.Y, value.Z);
    public void Write(string fieldName, Vector4 value) => WriteParts(fieldName, Write, value.X, value.Y, value.Z, value.W);

    /// <summary>
    /// Stores the picture as PNG in Base64 under the plain name, and its size in pixels under two
    /// prefixed names. ReadTexture2D needs just the PNG.
    /// </summary>
    public void Write(string fieldName, SKImage texture)
    {
        using var png = texture.Encode(SKEncodedImageFormat.Png, 100);
        Write(fieldName, png.ToArray());
        Write(ZDatabase.PrefixT2DWidth + fieldName, texture.Width);
        Write(ZDatabase.PrefixT2DHeight + fieldName, texture.Height);
    }

    /// <summary>
    /// Checks the key first, so that a missing field gives "" without anything being decrypted.
    /// </summary>
    public string ReadEncString(string fieldName) => Preferences.HasKey(fieldName) ? crypt.DecryptToString(Preferences.GetString(fieldName)) : "";
    /// <summary>
    /// The default stands in for a missing field only. Text that isn't a number makes the parse
    /// throw.
    /// </summary>
    public int ReadEncInt(string fieldName, int defaultValue) => ReadEnc(fieldName, text => int.Parse(text, CultureInfo.InvariantCulture)) ?? defaultValue;
    public float ReadEncFloat(string fieldName, float defaultValue) =>
        ReadEnc(fieldName, text => float.Parse(text, CultureInfo.InvariantCulture)) ?? defaultValue;
    /// <summary>
    /// Null when missing; any text other than "1" counts as false.
    /// </summary>
    public bool? ReadEncBool(string fieldName) => ReadEnc(fieldName, text => text == "1");
    /// <summary>
    /// Null means missing, while a stored empty array comes back as an empty array. ReadEnc can't
    /// be used here, as it takes value types only.
    /// </summary>
    public byte[]? ReadEncBytes(string fieldName) => Preferences.HasKey(fieldName) ? Convert.FromBase64String(ReadEncString(fieldName)) : null;
    public Guid? ReadEncGuid(string fieldName) => ReadEnc(fieldName, Guid.Parse);
    /// <summary>
    /// Null if a component is missing, so a half-written vector is never filled up with zeros.
    /// </summary>
    public Vector2? ReadEncVector2(string fieldName) => ReadParts(fieldName, ReadEncFloat, 2) is { } parts ? new(parts) : null;
    public Vector3? ReadEncVector3(string fieldName) => ReadParts(fieldName, ReadEncFloat, 3) is { } parts ? new(parts) : null;
    public Vector4? ReadEncVector4(string fieldName) => ReadParts(fieldName, ReadEncFloat, 4) is { } parts ? new(parts) : null;

    public string ReadString(string fieldName) => Preferences.GetString(fieldName);
    public int ReadInt(string fieldName, int defaultValue) => Preferences.GetInt(fieldName, defaultValue);
    public float ReadFloat(string fieldName, float defaultValue) => Preferences.GetFloat(fieldName, defaultValue);
    /// <summary>
    /// The default goes through the same 1 and 0 as the stored value. A stored number other than 1
    /// reads as false.
    /// </summary>
    public bool ReadBool(string fieldName, bool defaultValue) => ReadInt(fieldName, defaultValue ? 1 : 0) == 1;
    public byte[]? ReadBytes(string fieldName) => Preferences.HasKey(fieldName) ? Convert.FromBase64String(ReadString(fieldName)) : null;
    public Guid? ReadGuid(string fieldName) => Preferences.HasKey(fieldName) ? Guid.Parse(ReadString(fieldName)) : null;
    public Vector2? ReadVector2(string fieldName) => ReadParts(fieldName, ReadFloat, 2) is { } parts ? new(parts) : null;
    public Vector3? ReadVector3(string fieldName) => ReadParts(fieldName, ReadFloat, 3) is { } parts ? new(parts) : null;
    public Vector4? ReadVector4(string fieldName) => ReadParts(fieldName, ReadFloat, 4) is { } parts ? new(parts) : null;
    public SKImage? ReadTexture2D(string fieldName) => ReadBytes(fieldName) is { } png ? SKImage.FromEncodedData(png) : null;

    public void RemoveField(string fieldName) => ZDatabase.RemoveField(fieldName);
    /// <summary>
    /// Deletes exactly the given key. The component names of a vector are different keys and stay.
    /// </summary>
    public void RemoveComboField(string fieldName) => Preferences.DeleteKey(fieldName);
    /// <summary>
    /// Clears the whole preferences, including what other classes keep there.
    /// </summary>
    public void RemoveAllFields() => Preferences.DeleteAll();

    static void Save<T>(Action<string, T> set, string fieldName, T value)
    {
        set(fieldName, value);
        // Saved after each single value, so a Vector3 saves three times.
        Preferences.Save();
    }

    static void WriteParts(string fieldName, Action<string, float> write, params ReadOnlySpan<float> numbers)
    {
        // For example, a Vector2 (3, 5) puts 3 under PrefixV1 + fieldName and 5 under PrefixV2 +
        // fieldName. Nothing is stored under the plain name, so looking for that one doesn't find
        // a vector.
        for (int i = 0; i < numbers.Length; i++) write(Prefixes[i] + fieldName, numbers[i]);
    }

    /// <summary>
    /// The struct constraint makes T? a real nullable, so a missing field differs from a stored 0
    /// or false.
    /// </summary>
    T? ReadEnc<T>(string fieldName, Func<string, T> parse) where T : struct =>
        Preferences.HasKey(fieldName) ? parse(ReadEncString(fieldName)) : null;

    /// Null unless all are there.
    static float[]? ReadParts(string fieldName, Func<string, float, float> read, int count)
    {
        // Takes the first prefixes in the order WriteParts used: a count of 2 gives the names of X
        // and Y.
        string[] names = Array.ConvertAll(Prefixes[..count], prefix => prefix + fieldName);
        // Every name is known to exist before the first read, so the 0 never stands in for a
        // missing component.
        return Array.TrueForAll(names, Preferences.HasKey) ? Array.ConvertAll(names, name => read(name, 0)) : null;
    }
}
