using System.Collections;

namespace Quorvin.Scene.OrivelleAdventure.Logic;

/// A short tune, with the music low beneath it.
public static class JingleHelper
{
    static readonly PerWorld<DisposableBgmFader?> Fader = new(() => null);

    public static IEnumerator PlayJingleWithFade(Sound jingle, float seTime, float fadeTime = 0.1f, float bgmVolumeTo = 0.1f)
    {
        ForceResetFader();
        using var fader = Fader.Value = new(fadeTime, bgmVolumeTo);
        AudioManager.I.PlaySe(jingle);
        yield return Wait.Seconds(seTime);
    }

    public static void ForceResetFader()
    {
        if (Fader.Value == null) return;
        AudioManager.I.StopSe();
        Fader.Value.ForceReset();
        Fader.Value = null;
    }
}
