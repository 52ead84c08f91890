/*
 * Reads and writes settings in Preferences, with a default for each one that was never saved.
 * Setters for the volumes and SwitchTargetFrameRate also change the running game at once, while
 * the other setters only store. Apply pushes the stored volumes and frame rate into AudioManager
 * and the current world.
 */
namespace Quorvin.Manager;

/// The player's settings.
public static class SettingManager
{
    public const int DefaultTargetFrameRate = 60, AnotherTargetFrameRate = 30;

    const string FrameRateKey = "TargetFrameRateSetting", MessageSpeedKey = "MessageSpeedSetting";
    const string SeKey = "SeSetting", BgmKey = "BgmSetting", VoiceKey = "VoiceSetting";

    public static float SeValue
    {
        get => Preferences.GetFloat(SeKey, GameDefine.DefaultVolumeSe);
        // The inner assignment yields the value given, not what SeVolume returns afterwards, so
        // the preference stores exactly what the caller passed.
        set => Preferences.SetFloat(SeKey, AudioManager.I.SeVolume = value);
    }

    public static float BgmValue
    {
        get => Preferences.GetFloat(BgmKey, GameDefine.DefaultVolumeBgm);
        set => Preferences.SetFloat(BgmKey, AudioManager.I.BgmVolume = value);
    }

    public static float VoiceValue
    {
        get => Preferences.GetFloat(VoiceKey, GameDefine.DefaultVolumeVoice);
        set => Preferences.SetFloat(VoiceKey, AudioManager.I.VoiceVolume = value);
    }

    /// Seconds per letter.
    public static float MessageSpeedValue
    {
        // The default of 0.02 seconds makes 50 letters per second.
        get => Preferences.GetFloat(MessageSpeedKey, 0.02f);
        set => Preferences.SetFloat(MessageSpeedKey, value);
    }

    public static bool PushActNotificationOn
    {
        get => GetFlag("PushNotificationSetting", true);
        set => SetFlag("PushNotificationSetting", value);
    }

    public static bool PushParticipationNotificationOn
    {
        // The getter and setter must use the same spelling of this key, and changing it would lose
        // the choices already saved.
        get => GetFlag("PushParticationNotificationSetting", true);
        set => SetFlag("PushParticationNotificationSetting", value);
    }

    public static bool PushDrillNotificationOn
    {
        get => GetFlag("PushDrillNotificationSetting", true);
        set => SetFlag("PushDrillNotificationSetting", value);
    }

    public static bool BirthdayAnimationOn
    {
        get => GetFlag("BirthdayAnimationSetting", true);
        set => SetFlag("BirthdayAnimationSetting", value);
    }

    /// The home screen shows one girl instead of the club in its room.
    public static bool MyPageSituationCardOn
    {
        get => GetFlag("MyPageSituationCardSetting", false);
        set => SetFlag("MyPageSituationCardSetting", value);
    }

    public static int TargetFrameRate => Preferences.GetInt(FrameRateKey, DefaultTargetFrameRate);
    public static bool TargetFrameRateIsDefault => TargetFrameRate == DefaultTargetFrameRate;

    public static void SwitchTargetFrameRate()
    {
        // With nothing saved the rate counts as 60, so the first switch stores 30 and the next one
        // 60 again. A stored value other than 60 leads to 60.
        Preferences.SetInt(FrameRateKey, TargetFrameRateIsDefault ? AnotherTargetFrameRate : DefaultTargetFrameRate);
        World.Current.FrameRate = TargetFrameRate;
    }

    /// Applies the saved settings to sound and frame rate, also after they were deleted.
    public static void Apply()
    {
        // Sets the volumes on AudioManager directly, because the setters above would also save the
        // defaults as if the player had chosen them.
        var audio = AudioManager.I;
        (audio.SeVolume, audio.BgmVolume, audio.VoiceVolume) = (SeValue, BgmValue, VoiceValue);
        World.Current.FrameRate = TargetFrameRate;
    }

    /// <summary>
    /// Flags are stored as 1 or 0. A missing key gives the default, and a number other than 1
    /// counts as off.
    /// </summary>
    static bool GetFlag(string key, bool defaultValue) => Preferences.GetInt(key, defaultValue ? 1 : 0) == 1;
    static void SetFlag(string key, bool value) => Preferences.SetInt(key, value ? 1 : 0);
}
