/*
 * Plays a jingle over lowered music and keeps its fader in Fader, so that a view can break it off
 * when it is destroyed.
 */
using System.Collections;

namespace Quorvin.Scene.OrivelleAdventure.Logic;

/// Plays a short tune and turns the music down meanwhile.
public static class JingleHelper
{
    const float FadeTime = 0.1f, MusicBeneath = 0.1f;

    static readonly PerWorld<DisposableBgmFader?> Fader = new(() => null);

    public static IEnumerator PlayJingleWithFade(Sound jingle, float seTime)
    {
        // Ends an earlier jingle first, so that two faders don't pull at the same volume.
        ForceResetFader();
        using var fader = Fader.Value = new(FadeTime, MusicBeneath);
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
