/*
 * Shows one spoken line at a time. Show clears the previous line, then starts a coroutine that
 * reveals the letters, waits and fades the balloon out. Mood is set with the text and returns to
 * null after the fade or in Hide, and the card on the home screen follows it.
 */
using System.Collections;

namespace Quorvin.Scene;

/// The speech balloon of the current speaker. The text appears letter by letter and fades after a while.
public sealed class CharacterVoiceText : Component
{
    const float ShowingInterval = 5, FadeRatio = 0.1f;

    [Layout] readonly Text voiceTextObject = null!;
    [Layout] readonly Group canvasGroup = null!;
    [Layout] readonly SceneObject voiceTextRoot = null!;

    Sequence? showing;

    /// Her mood, while the text is visible.
    public Mood? Mood { get; private set; }

    public bool ContainsAndShowCardVoiceText(int soundId, string file) => Show(AudioManager.I.CardLine(soundId, file));
    public bool ContainsAndShowProfileVoiceText(int characterProfileId, string file) => Show(AudioManager.I.ProfileLine(characterProfileId, file));

    protected override void OnCreated() => Hide();
    protected override void OnDisabled() => Hide();

    public bool Show(CueText? line)
    {
        Hide();
        // The old text is already gone when this fails.
        if (line == null || line.Text == "" || !voiceTextRoot.ActiveInTree) return false;
        (voiceTextObject.Value, Mood) = (line.Text, line.Mood);
        showing = Run(WriteAndFade(line.Text.Length));
        return true;
    }

    public void Hide()
    {
        showing?.Stop();
        (canvasGroup.Alpha, Mood) = (0, null);
    }

    IEnumerator WriteAndFade(int letters)
    {
        // Counted from the first letter, so typing uses up part of the time. A text that takes
        // longer than five seconds to type fades as soon as it is complete.
        double end = World.Time + ShowingInterval;
        canvasGroup.Alpha = 1;
        // Runs up to and including the full length, one letter a frame, because the first pass
        // shows none.
        for (int shown = 0; shown <= letters; shown++)
        {
            voiceTextObject.Visible = shown;
            yield return null;
        }
        while (World.Time < end) yield return null;
        // Takes about ten frames, and Max stops the alpha at exactly 0, which ends the loop.
        for (; canvasGroup.Alpha > 0; canvasGroup.Alpha = Math.Max(0, canvasGroup.Alpha - FadeRatio)) yield return null;
        Mood = null;
    }
}
