namespace Quorvin.Match.Game;

using System.Globalization;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

/// The player's settings for watching matches, packed into one stored number.
public static class Preference
{
    const string PrefsString = "GamePreference";
    const int DirectingShift = 10, DirectingBit = 0x1C00,
        SpeedValueShift = 13, SpeedValueBit = 0x6000, SpeedIndexFormatBit = 0x8000;

    /// The second speed. Until the player chooses a speed, nothing is skipped at this one.
    public const int Usual = 1;

    const int First = Usual << SpeedValueShift | SpeedIndexFormatBit;

    // MAX only lasts for one match. The next one uses the speed from before.
    static int Kept(int speed) => Math.Min(speed < Speed.MaxIndex ? speed : LoadSpeedValue, Speed.MaxIndex - 1);

    static int Stored => Preferences.GetInt(PrefsString, First);

    public static int LoadSpeedValue => (Stored & SpeedIndexFormatBit) != 0 ? (Stored & SpeedValueBit) >> SpeedValueShift : Speed.MaxIndex;

    public static int LoadDirecting
    {
        get
        {
            int level = (Stored & DirectingBit) >> DirectingShift;
            return Enum.IsDefined((Directing.Frequently)level) ? level : 0;
        }
    }

    /// Keeps the speed for her next match.
    public static void SaveSpeed()
    {
        if (Context.Displays.Speed is { } speed)
            Preferences.SetInt(PrefsString, Stored & ~SpeedValueBit | Kept(speed.SpeedIndex) << SpeedValueShift | SpeedIndexFormatBit);
    }

    public static void SaveDirecting() => Preferences.SetInt(PrefsString, Stored & ~DirectingBit | Directing.DirectingVolume << DirectingShift);

    /// Called at the end of a match.
    public static void SavePrefs()
    {
        var content = Context.Displays;
        int speed = content.Speed?.SpeedIndex ?? LoadSpeedValue, directing = Directing.DirectingVolume;
        Preferences.SetInt(PrefsString, directing << DirectingShift | Kept(speed) << SpeedValueShift | SpeedIndexFormatBit);
        int lowest = content.Speed?.LowestIndex ?? speed;
        var type = Context.GameData!.matchType;
        CrashService.LogEvent("NewMatch", string.Create(CultureInfo.InvariantCulture,
            $"SpeedIndex {speed}, LowestSpeed {lowest}, Directing {directing}, match {type}, FocusSetting {MatchFocusSetting.EnabledInMatch}, "
            + $"FocusCount {MatchFocusSetting.FocusCount}, TacticUseCountInFocus {MatchFocusSetting.TacticUseCountInFocus}"));
    }
}
