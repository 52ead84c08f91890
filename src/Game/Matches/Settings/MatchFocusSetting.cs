namespace Quorvin.Scene.MatchSetting;

/// Whether the player decides important at-bats in duels, and how many duels this match has had.
public static class MatchFocusSetting
{
    const string FocusEnableKey = "MatchFocusEnableKey";
    const int Off = 0, On = 1, Resting = 2;

    static readonly PerWorld<Counts> Current = new(() => new());

    // On for new players.
    static int Choice => Preferences.GetInt(FocusEnableKey, On);

    public static bool FocusEnable { get => Choice == On; set => Set(value); }

    /// The setting was on at some time during the match.
    public static bool EnabledInMatch { get => Current.Value.Enabled; set => Current.Value.Enabled = value; }
    public static int FocusCount { get => Current.Value.Duels; set => Current.Value.Duels = value; }
    public static int TacticUseCountInFocus { get => Current.Value.Tactics; set => Current.Value.Tactics = value; }

    /// Called when a match begins.
    public static void Init() => Current.Value = new() { Enabled = FocusEnable };

    public static void Set(bool value)
    {
        Preferences.SetInt(FocusEnableKey, value ? On : Off);
        EnabledInMatch |= value;
    }

    /// If the player never wants to be asked, duels are off, too. Their own setting returns afterwards.
    public static void Rest(bool never)
    {
        if (never && FocusEnable) Preferences.SetInt(FocusEnableKey, Resting);
        else if (!never && Choice == Resting) Set(true);
    }

    sealed class Counts
    {
        public bool Enabled;
        public int Duels, Tactics;
    }
}
