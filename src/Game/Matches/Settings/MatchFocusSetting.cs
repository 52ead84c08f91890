namespace Quorvin.Scene.MatchSetting;

/// Whether the player herself plays the duels of decisive moments, and how often she has in this match.
public static class MatchFocusSetting
{
    const string FocusEnableKey = "MatchFocusEnableKey";
    const int Off = 0, On = 1, Resting = 2;

    static readonly PerWorld<Counts> Current = new(() => new());

    // A new player has them on.
    static int Choice => Preferences.GetInt(FocusEnableKey, On);

    public static bool FocusEnable { get => Choice == On; set => Set(value); }

    /// It was on at some time of the match.
    public static bool EnabledInMatch { get => Current.Value.Enabled; set => Current.Value.Enabled = value; }
    public static int FocusCount { get => Current.Value.Duels; set => Current.Value.Duels = value; }
    public static int TacticUseCountInFocus { get => Current.Value.Tactics; set => Current.Value.Tactics = value; }

    /// A match begins.
    public static void Init() => Current.Value = new() { Enabled = FocusEnable };

    public static void Set(bool value)
    {
        Preferences.SetInt(FocusEnableKey, value ? On : Off);
        EnabledInMatch |= value;
    }

    /// Whoever never wants to be asked isn't asked by a duel either. Whoever had them on has them again afterwards.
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
