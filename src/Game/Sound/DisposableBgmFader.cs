namespace Quorvin.Scene.OrivelleAdventure.Logic;

/// Lowers the music until it is disposed. Music that is already quiet stays unchanged.
public sealed class DisposableBgmFader : IDisposable
{
    const float HardlyHeard = 0.1f;

    readonly float timeBack;
    Tween? fading;

    /// <param name="timeBack">The duration of the fade back. Null takes as long as the first fade.</param>
    public DisposableBgmFader(float fadeTime, float bgmVolumeTo, float? timeBack = null)
    {
        this.timeBack = timeBack ?? fadeTime;
        if (SettingManager.BgmValue >= HardlyHeard && SettingManager.BgmValue >= bgmVolumeTo) Fade(SettingManager.BgmValue, bgmVolumeTo, fadeTime);
    }

    public void Dispose()
    {
        fading?.Complete();
        Fade(AudioManager.I.BgmVolume, SettingManager.BgmValue, timeBack);
    }

    /// Restores the volume without a fade.
    public void ForceReset()
    {
        fading?.Kill();
        AudioManager.I.BgmVolume = SettingManager.BgmValue;
    }

    // Belongs to no object, because the fade has to continue when the object that started it is gone.
    void Fade(float from, float to, float seconds) => fading = Tweens.Number(from, to, seconds, volume => AudioManager.I.BgmVolume = volume);
}
