namespace Quorvin.Manager;

/// What the player chooses in the settings.
public sealed class SettingManager : PersistentSingleton<SettingManager>
{
    public static float SeValue
    {
        get => Preferences.GetFloat("SeSetting", GameDefine.DefaultVolumeSe);
        set => Preferences.SetFloat("SeSetting", AudioManager.I.SeVolume = value);
    }

    public static float BgmValue
    {
        get => Preferences.GetFloat("BgmSetting", GameDefine.DefaultVolumeBgm);
        set => Preferences.SetFloat("BgmSetting", AudioManager.I.BgmVolume = value);
    }

    public static float VoiceValue
    {
        get => Preferences.GetFloat("VoiceSetting", GameDefine.DefaultVolumeVoice);
        set => Preferences.SetFloat("VoiceSetting", AudioManager.I.VoiceVolume = value);
    }
}
