using System.Collections;

namespace Quorvin.Manager;

/// Lowers the music while a voice plays. There is only one fade at a time, which always ends at the current volume setting.
public sealed class DuckingController : Component
{
    const int FadeExecuteCountMax = 10;
    const float StartSecond = 0.3f, EndSecond = 1;

    SoundPlayer? bgm, voice;
    float bgmMasterVolume;
    Sequence? fade;

    /// The remaining fraction of the music's volume.
    public float BgmVolumeRatioAtDucking => 0.2f;

    /// The music stays low until the voice has ended.
    public bool IsPollingVoiceCompleted { get; private set; }

    public bool IsFadingForDucking => fade is { Done: false };

    float Target => bgmMasterVolume * (IsPollingVoiceCompleted ? BgmVolumeRatioAtDucking : 1);

    public void Execute(SoundPlayer voiceValue, SoundPlayer bgmValue, float volumeValue)
    {
        (voice, bgm, bgmMasterVolume) = (voiceValue, bgmValue, volumeValue);
        if (IsPollingVoiceCompleted) return;
        IsPollingVoiceCompleted = true;
        Fade(StartSecond);
    }

    /// Called when the player changes the volume of the music.
    public void SetVolume(SoundPlayer bgmValue, float volumeValue)
    {
        (bgm, bgmMasterVolume) = (bgmValue, volumeValue);
        if (!IsFadingForDucking) bgm.Volume = Target;
    }

    protected override void OnFrame()
    {
        if (!IsPollingVoiceCompleted || voice!.IsPlaying) return;
        IsPollingVoiceCompleted = false;
        Fade(EndSecond);
    }

    void Fade(float seconds)
    {
        fade?.Stop();
        fade = Run(FadeVolumeAtDucking(seconds / FadeExecuteCountMax));
    }

    IEnumerator FadeVolumeAtDucking(float interval)
    {
        float from = bgm!.Volume;
        for (int step = 1; step <= FadeExecuteCountMax; step++)
        {
            bgm.Volume = float.Lerp(from, Target, (float)step / FadeExecuteCountMax);
            yield return Wait.Seconds(interval);
        }
        bgm.Volume = Target;
    }
}
