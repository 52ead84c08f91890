using System.Collections;
using Quorvin.Success.SkillSelection;
using Quorvin.Tutorial;

namespace Quorvin.Dialog;

/// All that a choice of skills and goods changes, before it is final. The best new skill is celebrated.
public sealed class SkillSelectionConfirmDialog : DialogBase<SkillSelectionConfirmDialog, ExchangeSelector, bool>
{
    [Layout] readonly SceneObject learnerOrigin = null!, itemOrigin = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    (Learner Girl, Model.Master.Skill Skill)? best;
    List<int> learners = [];

    public override void Load()
    {
        okButton.OnOneClick(Celebrate);
        cancelButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(ExchangeSelector selector)
    {
        List<Learner> changed = [.. selector.Learners.Where(learner => learner.Modified)];
        best = BestOf(changed);
        if (selector.Visitor is { Modified: true } visitor)
        {
            // She is celebrated only when her skill is the better one.
            if (BestOf([visitor]) is { } hers && (best == null || hers.Skill.gradePoint > best.Value.Skill.gradePoint)) best = hers;
            changed.Insert(0, visitor);
        }
        learners = [.. changed.Where(learner => BestOf([learner]) != null).Select(learner => learner.Character.CharacterProfileId)];
        var content = list.Content!.Object;
        foreach (var learner in changed) learnerOrigin.Copy<SkillLearnerPreviewPart>(content).SetLearner(learner);
        foreach (var item in selector.UserExchangeableItems.Where(item => item.count > 0)) itemOrigin.Copy<ChosenExchangeItem>(content).Show(item);
        if (!TutorialData.GetTipsDisplayed(TutorialTipsType.SuccessExchangeReviewing)) Run(Teach());
    }

    // In the first run. She may still choose anew.
    IEnumerator Teach()
    {
        TutorialData.SetTipsDisplayed(TutorialTipsType.SuccessExchangeReviewing, true);
        yield return Wait.Until(() => !NowAnimating);
        yield return TutorialCommentaryDialog.Ask(
        [
            CommentaryData.Parts(okButton.Object), CommentaryData.Words("successExchangeReviewingGuide"),
        ]);
    }

    static (Learner Girl, Model.Master.Skill Skill)? BestOf(IEnumerable<Learner> learners) => learners
        .SelectMany(learner => learner.Selected.Where(exchange => !exchange.Learned)
            .Select(exchange => ((Learner, Model.Master.Skill)?)(learner, exchange.Skill!)))
        .MaxBy(found => found!.Value.Item2.gradePoint);

    void Celebrate()
    {
        if (best is not var (girl, skill)) Close(true);
        else if (skill.RareSkill) RareSkillSelectionAcceptDialog.Ask(new(girl.Character.CharacterProfileId, skill), _ => Close(true));
        else SkillSelectionAcceptDialog.Ask(new(learners, skill), _ => Close(true));
    }
}
