namespace Quorvin.Scene.OrivelleAdventure.Logic;

/// Lowers the music until it is disposed. Music that is hardly heard stays as it is.
public sealed class DisposableBgmFader : IDisposable
{
    const float HardlyHeard = 0.1f;

    readonly float timeBack;
    Tween? fading;

    /// <param name="timeBack">Until it is as loud as before; without one as long as it takes to fade.</param>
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

    /// At once, when somebody leaves.
    public void ForceReset()
    {
        fading?.Kill();
        AudioManager.I.BgmVolume = SettingManager.BgmValue;
    }

    // Belongs to no object, since it goes on when whoever has lowered the music is gone.
    void Fade(float from, float to, float seconds) => fading = Tweens.Number(from, to, seconds, volume => AudioManager.I.BgmVolume = volume);
}
