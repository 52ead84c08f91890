using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Quorvin.Utility;

/// Encrypted records in separate files. Each time a record is saved it gets a new key, which is stored in the encrypted preferences.
public static class CryptedStore
{
    /// The preference that contains the key, and the file name.
    public sealed record BackUpKit(string BackupKey, string BackupFilename)
    {
        public string FilePath => DataFolder.Of(BackupFilename);

        /// The temporary name of a new file until its key is saved, so that one of the two files can always be read.
        internal string NewFilePath => FilePath + ".new";
    }

    /// False when the disk is full: the previous record stays.
    public static bool SaveBackup<T>(T backupData, BackUpKit kit)
    {
        if (WriteData(GameJson.Write(backupData), kit.NewFilePath) is not { } combinedKey) return false;
        string former = PrefUtil.GetString(kit.BackupKey);
        PrefUtil.SetString(kit.BackupKey, combinedKey);
        if (!PrefUtil.Save())
        {
            PrefUtil.SetString(kit.BackupKey, former);
            return false;
        }
        Try(() => File.Move(kit.NewFilePath, kit.FilePath, true));
        return true;
    }

    /// Null when there is no backup. An unreadable one is deleted.
    public static T? LoadBackup<T>(BackUpKit kit) where T : class
    {
        string combinedKey = PrefUtil.GetString(kit.BackupKey);
        if (combinedKey != "")
        {
            if (Read<T>(combinedKey, kit.FilePath) is { } saved) return saved;
            if (Read<T>(combinedKey, kit.NewFilePath) is { } last)
            {
                Try(() => File.Move(kit.NewFilePath, kit.FilePath, true));
                return last;
            }
            Log.Error($"The stored data can't be read: {kit.BackupFilename}");
        }
        DeleteBackup(kit);
        return null;
    }

    public static void DeleteBackup(BackUpKit kit)
    {
        PrefUtil.DeleteKey(kit.BackupKey);
        PrefUtil.Save();
        Try(() => File.Delete(kit.FilePath));
        Try(() => File.Delete(kit.NewFilePath));
    }

    /// Returns the key and the initialization vector, or null when the file could not be written.
    public static string? WriteData(string data, string filePath)
    {
        using var aes = Aes.Create();
        return Try(() => File.WriteAllBytes(filePath, aes.EncryptCbc(Encoding.UTF8.GetBytes(data), aes.IV)))
            ? $"{Convert.ToBase64String(aes.Key)},{Convert.ToBase64String(aes.IV)}" : null;
    }

    public static string ReadData(string combinedKey, string filePath)
    {
        string[] parts = combinedKey.Split(',');
        using var aes = Aes.Create();
        aes.Key = Convert.FromBase64String(parts[0]);
        return Encoding.UTF8.GetString(aes.DecryptCbc(File.ReadAllBytes(filePath), Convert.FromBase64String(parts[1])));
    }

    static T? Read<T>(string combinedKey, string filePath) where T : class
    {
        try { return GameJson.Read<T>(ReadData(combinedKey, filePath)); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or CryptographicException or FormatException or JsonException
            or IndexOutOfRangeException)
        {
            return null;
        }
    }

    static bool Try(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.ErrorOnce($"Data can't be stored: {e.Message}");
            return false;
        }
    }
}
