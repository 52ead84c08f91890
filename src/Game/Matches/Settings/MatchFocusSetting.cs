namespace Quorvin.Scene.MatchSetting;

/// Whether the player herself plays the duels of decisive moments, and how often she has in this match.
public static class MatchFocusSetting
{
    const string FocusEnableKey = "MatchFocusEnableKey";

    static readonly PerWorld<Counts> Current = new(() => new());

    public static bool FocusEnable { get => Preferences.GetInt(FocusEnableKey) == 1; set => Set(value); }

    /// It was on at some time of the match.
    public static bool EnabledInMatch { get => Current.Value.Enabled; set => Current.Value.Enabled = value; }
    public static int FocusCount { get => Current.Value.Duels; set => Current.Value.Duels = value; }
    public static int TacticUseCountInFocus { get => Current.Value.Tactics; set => Current.Value.Tactics = value; }

    /// A match begins. A new player has it on.
    public static void Init()
    {
        if (!Preferences.HasKey(FocusEnableKey)) Preferences.SetInt(FocusEnableKey, 1);
        Current.Value = new() { Enabled = FocusEnable };
    }

    public static void Set(bool value)
    {
        Preferences.SetInt(FocusEnableKey, value ? 1 : 0);
        EnabledInMatch |= value;
    }

    sealed class Counts
    {
        public bool Enabled;
        public int Duels, Tactics;
    }
}
