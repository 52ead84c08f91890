namespace Quorvin.Scene.MatchSetting;

/// A choice that is stored as a number.
static class StoredChoice
{
    /// <param name="damaged">The value for an unknown number.</param>
    public static T Load<T>(string key, T otherwise, T damaged) where T : struct, Enum
    {
        var stored = (T)Enum.ToObject(typeof(T), PrefUtil.GetInt(key, Convert.ToInt32(otherwise)));
        if (Enum.IsDefined(stored)) return stored;
        Log.ErrorOnce($"{key} counts as {damaged}, since nothing is stored as {stored}");
        return damaged;
    }
}
