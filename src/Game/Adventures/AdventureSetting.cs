namespace Quorvin.Adventure;

/// What the adventure asks before it acts.
public static class AdventureSetting
{
    public static bool CheckMoveSquare
    {
        get => GetBool("checkMoveSquareKey");
        set => SetBool("checkMoveSquareKey", value);
    }

    public static bool CheckQuit
    {
        get => GetBool("checkQuitKey");
        set => SetBool("checkQuitKey", value);
    }

    public static bool CheckSkitSkip
    {
        get => GetBool("checkSkitSkipKey");
        set => SetBool("checkSkitSkipKey", value);
    }

    static bool GetBool(string key) => Preferences.GetString(key, bool.TrueString) == bool.TrueString;
    static void SetBool(string key, bool value) => Preferences.SetString(key, $"{value}");
}
