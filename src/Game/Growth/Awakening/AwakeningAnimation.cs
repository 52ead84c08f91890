/*
 * Plays the awakening of a card as a timed sequence. Play resets the objects, sets the frames and
 * names, and starts the coroutine TurnOver, which turns the card, reveals the new picture and
 * moves it aside for the texts. A tap is passed to the callback from SetSkipCallback, whatever
 * point the sequence has reached; the callback decides what follows.
 */
using System.Collections;
using System.Numerics;

namespace Quorvin.Scene;

/// Her card turns over and shows the new picture in a new frame. A tap leads on.
public sealed class AwakeningAnimation : Component
{
    [Layout] readonly CardFace card = null!;
    [Layout] readonly CardGlow glow = null!;
    [Layout] readonly Shape sky = null!;
    [Layout] readonly RarityPlate rarityBefore = null!, rarityAfter = null!;
    [Layout] readonly AwakenedName names = null!;
    [Layout] readonly AwakeningSituation situation = null!;

    /// The card with its light, and objects that appear only after the awakening.
    [Layout] readonly SceneObject whole = null!, awakened = null!, flash = null!;
    [Layout] readonly Button fullScreenButton = null!;

    Action? skipCallback;

    protected override void OnCreated() => fullScreenButton.OnOneClick(() => skipCallback?.Invoke());

    public void SetSkipCallback(Action callback) => skipCallback = callback;

    public void Play(Character before, Character after)
    {
        // Hides what an earlier run has left visible, since TurnOver shows these again only at the
        // reveal.
        awakened.Active = flash.Active = glow.Object.Active = false;
        Object.Active = true;
        Get<AwakeningVoice>()!.Character = after;
        (rarityBefore.Rarity, rarityAfter.Rarity) = (before.Rarity, after.Rarity);
        (glow.Rarity, sky.Fill) = (after.Rarity, Fill.Parse($"rarity.{before.Rarity}.sky"));
        names.Show(after);
        situation.SetCharacterId(after.characterId);
        Run(TurnOver(before.CharacterMaster!, after.CharacterMaster!));
    }

    IEnumerator TurnOver(Model.Master.Character before, Model.Master.Character after)
    {
        var rect = card.Rect;
        rect.Scale = new(2.1f);
        (whole.Rect.Position, whole.Rect.Rotation) = (Vector2.Zero, 0);
        whole.Active = false;       // hidden until her picture is sharp in this size
        yield return Wait.For(card.Prepare(before));
        card.Show(before);
        whole.Active = true;
        // Starts loading the new picture now, so that the turns cover the waiting time.
        var picture = card.Prepare(after);
        yield return Wait.Seconds(0.25f);
        // Three turns, each faster: shadow, old picture, shadow. Each takes its seconds twice, to
        // close and to open, so together 2 * (0.2 + 0.15 + 0.11) = 0.92 seconds.
        foreach (var (show, seconds) in new (Action, float)[] { (() => card.ShowShadow(before, after), 0.2f), (() => card.Show(before), 0.15f),
            (() => card.ShowShadow(before, after), 0.11f) })
        {
            yield return rect.ScaleTo(new Vector2(0, 2.2f), seconds).Ease(Ease.InSine);
            // The card has no width at this moment, so the change of picture can't be seen.
            show();
            yield return rect.ScaleTo(new Vector2(2.1f), seconds).Ease(Ease.OutSine);
        }
        yield return Wait.Seconds(0.12f);
        // If loading took longer than the turns, the card waits here as a shadow.
        yield return Wait.For(picture);
        card.Show(after);
        sky.Fill = Fill.Parse($"rarity.{after.Rarity}.sky");
        flash.Active = glow.Object.Active = true;
        AudioManager.I.PlaySe(Sound.RareReveal);
        rect.ScaleTo(2.6f, 0.45f).From().Ease(Ease.OutBack);
        yield return Wait.Seconds(0.5f);
        // Neither movement is awaited, so the card slides and tilts while the texts and the star
        // appear.
        whole.Rect.MoveTo(new(-240, 0), 0.35f).Ease(Ease.InOutCubic);
        whole.Rect.RotateTo(2.5f, 0.35f);
        awakened.Active = true;
        situation.PlayStarAnimation();
    }
}
