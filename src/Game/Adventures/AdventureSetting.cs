/*
 * Keeps three on/off choices as text in Preferences, each under its own key; a renamed key would
 * lose the stored choice.
 */
namespace Quorvin.Adventure;

/// Which actions of the adventure ask for a confirmation. By default none does.
public static class AdventureSetting
{
    public static bool CheckMoveSquare
    {
        get => GetBool("askBeforeMoving");
        set => SetBool("askBeforeMoving", value);
    }

    public static bool CheckQuit
    {
        get => GetBool("askBeforeResting");
        set => SetBool("askBeforeResting", value);
    }

    public static bool CheckSkitSkip
    {
        get => GetBool("askBeforeSkipping");
        set => SetBool("askBeforeSkipping", value);
    }

    /// <summary>
    /// SetBool writes "True" or "False", which matches bool.TrueString. A missing key reads as
    /// false, and so does other text, such as "true" in lower case.
    /// </summary>
    static bool GetBool(string key) => Preferences.GetString(key, bool.FalseString) == bool.TrueString;
    static void SetBool(string key, bool value) => Preferences.SetString(key, $"{value}");
}
