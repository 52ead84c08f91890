namespace Quorvin.Scene.MatchSetting;

/// One of several choices, stored as its number.
static class StoredChoice
{
    /// <param name="damaged">What a number counts as that belongs to none of them.</param>
    public static T Load<T>(string key, T otherwise, T damaged) where T : struct, Enum
    {
        var stored = (T)Enum.ToObject(typeof(T), PrefUtil.GetInt(key, Convert.ToInt32(otherwise)));
        if (Enum.IsDefined(stored)) return stored;
        Log.ErrorOnce($"{key} counts as {damaged}, since nothing is stored as {stored}");
        return damaged;
    }
}
