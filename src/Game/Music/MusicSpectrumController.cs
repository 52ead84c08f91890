/*
 * Turns the volumes of the background music's bands into bar heights in each frame. Attach gives
 * the music player a new analyzer and Detach removes it; OnFrame reads it while music plays and
 * otherwise lets the last levels fall.
 */
namespace Quorvin.Scene;

/// Moves the bars of the radio to the music. Without music they sink to zero.
public sealed class MusicSpectrumController : Component
{
    const int MaxBands = 100;
    const float FadePerSecond = 1.8f, Rest = 0.1f, QuietestDecibel = -80, DecibelRange = 100;

    readonly float[] levels = new float[MaxBands];

    [Layout] readonly MusicSpectrum spectrum = null!;

    Spectrum? analyzer;

    public void Attach() => AudioManager.I.GetBgmPlayer().Analyzer = analyzer = new();

    public void Detach()
    {
        // Without an analyzer of its own it leaves the player alone, so repeated calls do nothing.
        if (analyzer != null) AudioManager.I.GetBgmPlayer().Analyzer = analyzer = null;
    }

    protected override void OnDestroyed() => Detach();

    protected override void OnFrame()
    {
        bool hears = analyzer != null && AudioManager.I.IsPlayingBgm;
        if (hears) analyzer!.Read(levels);
        // Maps -80 dB to 0 and 20 dB to 1: a level of 0.1 is -20 dB and becomes 0.6. Silence gives
        // minus infinity, which the clamp lifts to 0.1. Without music a full bar needs half a
        // second from 1 to 0.1.
        for (int i = 0; i < MaxBands; i++)
            levels[i] = Math.Clamp(hears ? (20 * MathF.Log10(levels[i]) - QuietestDecibel) / DecibelRange : levels[i] - FadePerSecond * World.Delta, Rest, 1);
        spectrum.SetLevel(levels);
    }
}
