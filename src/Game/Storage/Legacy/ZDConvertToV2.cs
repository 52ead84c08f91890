/*
 * Moves single preference values from the format of ZDatabase_v14 to that of ZDatabase, one field
 * per call. A public method reads the older value through the shared ZD14, and Convert then
 * removes the old entry and writes the new one. If the older values were encrypted with another
 * key than the one in the build settings, SetV14Key has to be called before the encrypted fields
 * are converted.
 */
using System.Numerics;

namespace Quorvin.Storage;

/// Takes single values over from the older preferences, under the same names. What is missing or incomplete stays as it is.
public static class ZDConvertToV2
{
    /// <summary>
    /// Shared by the conversions, so a key set once with SetV14Key applies to those that follow.
    /// </summary>
    static readonly ZDatabase_v14 ZD14 = new();

    public static void SetV14Key(byte[] key) => ZD14.ChangeDBKey(key);

    public static void ConvertEncString(string fieldName) => Convert<string>(fieldName, ReadExisting(fieldName, ZD14.ReadEncString), ZDatabase.WriteEnc);
    public static void ConvertEncInt(string fieldName) =>
        Convert<int>(fieldName, ReadExisting(fieldName, name => ZD14.ReadEncInt(name, 0)), ZDatabase.WriteEnc);
    public static void ConvertEncFloat(string fieldName) =>
        Convert<float>(fieldName, ReadExisting(fieldName, name => ZD14.ReadEncFloat(name, 0)), ZDatabase.WriteEnc);
    public static void ConvertEncBytes(string fieldName) => Convert<byte[]>(fieldName, ZD14.ReadEncBytes(fieldName), ZDatabase.WriteEnc);
    public static void ConvertEncBool(string fieldName) => Convert<bool>(fieldName, ZD14.ReadEncBool(fieldName), ZDatabase.WriteEnc);
    public static void ConvertEncGuid(string fieldName) => Convert<Guid>(fieldName, ZD14.ReadEncGuid(fieldName), ZDatabase.WriteEnc);
    public static void ConvertGuid(string fieldName) => Convert<Guid>(fieldName, ZD14.ReadGuid(fieldName), ZDatabase.Write);
    public static void ConvertEncVector2(string fieldName) => Convert<Vector2>(fieldName, ZD14.ReadEncVector2(fieldName), ZDatabase.WriteEnc);
    public static void ConvertEncVector3(string fieldName) => Convert<Vector3>(fieldName, ZD14.ReadEncVector3(fieldName), ZDatabase.WriteEnc);
    public static void ConvertEncVector4(string fieldName) => Convert<Vector4>(fieldName, ZD14.ReadEncVector4(fieldName), ZDatabase.WriteEnc);
    public static void ConvertVector2(string fieldName) => Convert<Vector2>(fieldName, ZD14.ReadVector2(fieldName), ZDatabase.Write);
    public static void ConvertVector3(string fieldName) => Convert<Vector3>(fieldName, ZD14.ReadVector3(fieldName), ZDatabase.Write);
    public static void ConvertVector4(string fieldName) => Convert<Vector4>(fieldName, ZD14.ReadVector4(fieldName), ZDatabase.Write);

    /// <summary>
    /// The older string, int and float readers answer a missing key with a default, which would be
    /// converted like a real value. This check turns it into null. Vectors can't use it, as they
    /// lie under prefixed names and not under the plain one.
    /// </summary>
    static object? ReadExisting<T>(string fieldName, Func<string, T> read) => Preferences.HasKey(fieldName) ? read(fieldName) : null;

    static void Convert<T>(string fieldName, object? older, Action<string, T> write)
    {
        // An empty nullable such as Guid? is boxed as null, so this covers missing values of value
        // types too.
        if (older is not T value) return;
        // Removal comes first because both formats use the same name; afterwards it would delete
        // the new value. The older value was already read and parsed by then, so a parse that
        // throws leaves the old entry in place.
        ZD14.RemoveField(fieldName);
        write(fieldName, value);
    }
}
