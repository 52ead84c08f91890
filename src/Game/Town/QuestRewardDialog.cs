/*
 * Presents the rewards of a finished step with a thank-you from the girl, or a fixed text for a
 * jizo step. Show fills in the content, while the animator's state decides what a tap does: it
 * cuts the entrance short during "In" and starts Leave during "Open". The close button and the
 * back event share this path, and the dialog closes only after the closing animation.
 */
using System.Collections;
using Quorvin.Characters;
using Quorvin.Dirarorev;
using Quorvin.Model.Master;
using Quorvin.WanderingSpace;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Dialog;

/// A girl thanks the player for an errand.
public sealed class QuestRewardDialog : DialogBase<QuestRewardDialog, QuestRewardDialog.Argument, int>
{
    /// <param name="Thanks">Replaces her usual line.</param>
    public sealed record Argument(QuestStep Step, BackgroundTimeSlot Sky, CueText? Thanks = null);

    [Layout] readonly Animator animator = null!;
    [Layout] readonly SmallFigure girl = null!;
    [Layout] readonly SimpleBGController place = null!;
    [Layout] readonly SceneObject jizo = null!, anOtherGiftText = null!;
    [Layout] readonly Text characterText = null!;
    [Layout] readonly List<GiftableObjectIcon> giftableIcons = [];
    [Layout] readonly Button closeButton = null!;

    public override void Load()
    {
        closeButton.OnOneClick(OnBackEvent);
        giftableIcons.ForEach(icon => icon.RegisterItemDetailPopup());
    }

    public override void Show(Argument argument)
    {
        var step = argument.Step;
        place.Place = step.SpotData?.picture ?? "";
        // The time is handed in because the step may have changed the current one.
        place.SetTimeSlot(argument.Sky);
        (girl.Object.Active, jizo.Active) = (!step.JizoStep, step.JizoStep);
        // A jizo step ignores argument.Thanks and picks no voice line.
        if (step.JizoStep) characterText.Value = Localize.I.Get("QuestRewardDialogTextFormatJizo");
        else ShowThanks(step, argument.Thanks);
        var rewards = step.Rewards;
        giftableIcons.Fill(rewards, (icon, reward) => icon.SetGiftItem(reward.giftableType, reward.giftableId, reward.quantity));
        // Tells the player of rewards that have no icon: with four icons, the fifth reward turns
        // it on.
        anOtherGiftText.Active = rewards.Count > giftableIcons.Count;
    }

    // Quiet words need a calm face.
    void ShowThanks(QuestStep step, CueText? thanks)
    {
        // The result can still be null, hence the null checks below.
        thanks ??= AudioManager.I.ProfileLine(step.keyCharacterProfileId,
            AudioManager.I.PickVoice(step.keyCharacterProfileId, AudioManager.ThanksVoice, AudioManager.GiftVoice));
        characterText.Value = Localize.I.Format("QuestRewardDialogTextFormat", step.CharacterProfile?.FullName, thanks?.Text);
        girl.Shot = (girl.Shot with { Person = PersonIds.Of(step.keyCharacterProfileId), Outfit = WanderingSdCharacter.OutfitOf(step) })
            .Saying(thanks?.Mood);
        // Must follow the assignment of Shot, so that the expression belongs to these words. Any
        // expression but "laugh" gets the wave.
        girl.Motion = girl.Expression == "laugh" ? "cheer" : "wave";
    }

    // The first tap reveals all rewards, so that the player sees them.
    protected override void OnBackEvent()
    {
        if (animator.Is("Open")) Run(Leave());
        else if (animator.Is("In")) animator.Play("In", 1);
    }

    /// <summary>
    /// Close waits for the "Closed" state, or the animation would be cut off. The result 0 carries
    /// no information.
    /// </summary>
    IEnumerator Leave()
    {
        animator.SetTrigger("Close");
        yield return animator.WaitFor("Closed");
        Close(0);
    }
}
