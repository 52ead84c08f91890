namespace Quorvin.Scene.MatchSetting;

/// Stores lists of card and character ids.
sealed class IdList<T>
{
    public List<T> Ids = [];

    /// A damaged list counts as empty.
    public static List<T> Load(string key)
    {
        if (!PrefUtil.HasKey(key)) return [];
        string stored = PrefUtil.GetString(key);
        try { return GameJson.ReadFields<IdList<T>>(stored)?.Ids ?? []; }
        catch (System.Text.Json.JsonException)
        {
            Log.Error($"{key} begins anew, since it can't be read: {stored}");
            return [];
        }
    }

    public static void Store(string key, List<T> ids) => PrefUtil.SetString(key, GameJson.Write(new IdList<T> { Ids = ids }));
}
