namespace Quorvin.Scene.OrivelleAdventure.Logic;

/// Lowers the music until it is disposed. Music that is hardly heard stays as it is.
public sealed class DisposableBgmFader : IDisposable
{
    const float HardlyHeard = 0.1f;

    readonly float fadeTime;
    Tween? fading;

    public DisposableBgmFader(float fadeTime, float bgmVolumeTo)
    {
        this.fadeTime = fadeTime;
        if (SettingManager.BgmValue >= HardlyHeard && SettingManager.BgmValue >= bgmVolumeTo) Fade(SettingManager.BgmValue, bgmVolumeTo);
    }

    public void Dispose()
    {
        fading?.Complete();
        Fade(AudioManager.I.BgmVolume, SettingManager.BgmValue);
    }

    /// At once, when somebody leaves.
    public void ForceReset()
    {
        fading?.Kill();
        AudioManager.I.BgmVolume = SettingManager.BgmValue;
    }

    void Fade(float from, float to) => fading = Tweens.Number(from, to, fadeTime, volume => AudioManager.I.BgmVolume = volume);
}
