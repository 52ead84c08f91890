namespace Quorvin.Utility;

/// What has come to the school and waits on this device until the player has seen it, even if she closes the game meanwhile.
public abstract class Unseen
{
    public ulong userId;

    static ulong Me => Player.User.User?.id ?? 0;

    public static void Keep<T>(T news, string key) where T : Unseen
    {
        news.userId = Me;
        CryptedStoryStore.SaveBackup(news, key);
    }

    /// Hands it out once. Null when nothing waits for this school.
    public static T? Take<T>(string key) where T : Unseen
    {
        var news = CryptedStoryStore.LoadBackup<T>(key);
        CryptedStoryStore.DeleteBackup(key);
        return news?.userId == Me ? news : null;
    }
}
