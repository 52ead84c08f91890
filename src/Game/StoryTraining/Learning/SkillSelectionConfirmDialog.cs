/*
 * Lists what a choice would change and closes with true to go on or false to go back. Load wires
 * the buttons, and Show fills the list with changed learners and chosen items, then the remaining
 * points. Show also stores the new skills in learned, which Celebrate reads after OK to decide
 * whether a celebration comes before closing.
 */
using System.Collections;
using Quorvin.Success;
using Quorvin.Success.SkillSelection;
using Quorvin.Tutorial;

namespace Quorvin.Dialog;

/// Summarizes all changes by the chosen skills and items before they are final. New skills are celebrated.
public sealed class SkillSelectionConfirmDialog : DialogBase<SkillSelectionConfirmDialog, SkillSelectionConfirmDialog.Argument, bool>
{
    /// <param name="Offered">The game made the choice. The player can decline to choose herself.</param>
    public sealed record Argument(ExchangeSelector Selector, Model.Master.SuccessPointConversionRate? Rate, bool Offered = false);

    [Layout] readonly SceneObject learnerOrigin = null!, itemOrigin = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly ExchangeResourcePart left = null!;
    [Layout] readonly GiftableObjectIcon leftIcon = null!;
    [Layout] readonly Text leftWorth = null!, note = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    // The best ones first.
    List<(Learner Girl, Model.Master.Skill Skill)> learned = [];

    public override void Load()
    {
        okButton.OnOneClick(Celebrate);
        cancelButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument argument)
    {
        var selector = argument.Selector;
        List<Learner> changed = [.. selector.Everybody.Where(learner => learner.Modified)];
        // Holds new skills only. A girl who merely loses a skill is in changed, but has no entry
        // here.
        learned = [.. changed.SelectMany(girl => girl.Selected.Where(exchange => !exchange.Learned).Select(exchange => (Girl: girl, Skill: exchange.Skill!)))
            .OrderByDescending(found => found.Skill.gradePoint)];
        var content = list.Content!.Object;
        // The visitor comes first, then the girls by their best new skill. Find returns that one
        // because learned is already sorted. A girl without a new skill yields null and sorts
        // last.
        foreach (var learner in changed.OrderByDescending(learner => learner == selector.Visitor)
            .ThenByDescending(learner => learned.Find(found => found.Girl == learner).Skill?.gradePoint))
            learnerOrigin.Copy<SkillLearnerPreviewPart>(content).SetLearner(learner);
        foreach (var item in selector.UserExchangeableItems.Where(item => item.count > 0)) itemOrigin.Copy<ChosenExchangeItem>(content).Show(item);
        ShowLeft(selector, argument.Rate);
        // Must follow ShowLeft, which writes to note too; the text of the offer replaces that one.
        if (argument.Offered)
        {
            note.Value = Localize.I.Get("StoryTrainingOffer");
            cancelButton.Object.Find<Text>("label").Value = Localize.I.Get("StoryTrainingChooseMyself");
        }
        if (!TutorialData.GetTipsDisplayed(TutorialTipsType.SuccessExchangeReviewing)) Run(Teach());
    }

    void ShowLeft(ExchangeSelector selector, Model.Master.SuccessPointConversionRate? rate)
    {
        left.SetResource(selector.CurrentResource);
        // Without a conversion rate the worth is shown as ×0.
        leftIcon.SetGiftItem(rate?.giftableType ?? "", rate?.giftableId ?? 0, 0);
        leftWorth.Value = $"×{rate?.Worth(selector.CurrentResource) ?? 0}";
        note.Value = Localize.I.Get(selector.SomethingOpen ? "StoryTrainingMoreToLearn" : "StoryTrainingReviewBody");
        if (selector.SomethingOpen) note.Color = Theme.Color("danger.text");
    }

    // Explains the choice in the first run. The player can still change it.
    IEnumerator Teach()
    {
        // Set before the wait, so the guide counts as shown even if the dialog is closed before it
        // appears.
        TutorialData.SetTipsDisplayed(TutorialTipsType.SuccessExchangeReviewing, true);
        yield return Wait.Until(() => !NowAnimating);
        yield return TutorialCommentaryDialog.Ask(
        [
            CommentaryData.Parts(okButton.Object), CommentaryData.Words("successExchangeReviewingGuide"),
        ]);
    }

    void Celebrate()
    {
        // Only the first entry, the one with the highest grade point, decides. With no new skill
        // the dialog closes at once; a rare skill in first place gets its own dialog, and
        // otherwise all new skills are celebrated together, each girl once. Each path closes with
        // true.
        if (learned is not [var (girl, skill), ..]) Close(true);
        else if (skill.RareSkill) RareSkillSelectionAcceptDialog.Ask(new(girl.Character.CharacterProfileId, skill), _ => Close(true));
        else SkillsLearnedDialog.Ask(new([.. learned.Select(found => found.Girl.Character.CharacterProfileId).Distinct()],
            [.. learned.Select(found => found.Skill)]), _ => Close(true));
    }
}
