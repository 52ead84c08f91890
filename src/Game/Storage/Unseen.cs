namespace Quorvin.Utility;

/// Something new that is saved on this device until the player has seen it, even if she closes the game in the meantime.
public abstract class Unseen
{
    public ulong userId;

    static ulong Me => Player.User.User?.id ?? 0;

    public static void Keep<T>(T news, string key) where T : Unseen
    {
        news.userId = Me;
        CryptedStoryStore.SaveBackup(news, key);
    }

    /// Returns and removes it. Null when this school has none.
    public static T? Take<T>(string key) where T : Unseen
    {
        var news = CryptedStoryStore.LoadBackup<T>(key);
        CryptedStoryStore.DeleteBackup(key);
        return news?.userId == Me ? news : null;
    }
}
