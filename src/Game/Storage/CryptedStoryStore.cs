namespace Quorvin.Utility;

/// Encrypted backups of unfinished activities, such as a match. Each has one name for its key and its file.
public static class CryptedStoryStore
{
    const string BackupKeyFormat = "{0}.Backup", BackupFilenameSuffixes = "Backup";

    public static bool SaveBackup<T>(T backupData, string backupKey) => CryptedStore.SaveBackup(backupData, KitOf(backupKey));
    public static T? LoadBackup<T>(string backupKey) where T : class => CryptedStore.LoadBackup<T>(KitOf(backupKey));
    public static bool HasBackup(string backupKey) => PrefUtil.GetString(KitOf(backupKey).BackupKey) != "";
    public static void DeleteBackup(string backupKey) => CryptedStore.DeleteBackup(KitOf(backupKey));
    public static string FilePath(string backupKey) => KitOf(backupKey).FilePath;

    static CryptedStore.BackUpKit KitOf(string backupKey) => new(string.Format(BackupKeyFormat, backupKey), backupKey + BackupFilenameSuffixes);
}
