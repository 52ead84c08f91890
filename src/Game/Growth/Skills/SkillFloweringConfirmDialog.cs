/*
 * Describes the level of a talent that is about to be bought, its total price and the girl's
 * evaluation before and after. Show fills the texts and hands the price to the base class, whose
 * buttons return the chosen currency. The caller makes the purchase.
 */
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog;

/// Asks with what the player wants to pay for raising a talent.
public sealed class SkillFloweringConfirmDialog : SkillPaymentDialog<SkillFloweringConfirmDialog, SkillFloweringConfirmDialog.Argument>
{
    public sealed record Argument(Character TargetCharacter, Skill CurrentSkill, Skill TargetSkill);

    [Layout] readonly Text skillTitleText = null!, skillLevelText = null!, skillContentText = null!, stepsText = null!;
    [Layout] readonly CharacterEvaluation beforeEvaluation = null!, afterEvaluation = null!;

    public override void Show(Argument argument)
    {
        var (girl, current, target) = argument;
        (skillTitleText.Value, skillContentText.Value) = (target.title, target.description);
        skillLevelText.Value = Localize.I.Format("SkillFloweringRank", target.level);
        var levels = SkillPrice.Levels(current, target.level);
        // The steps are named only when more than one level is bought at once: levels 2 and 3 give
        // "2 + 3".
        stepsText.Value = levels.Count > 1 ? Localize.I.Format("TalentStepsTogether", string.Join(" + ", levels.Select(level => level.level))) : "";
        // The last text appears only if the price in gems is 0.
        ShowPrice(SkillPrice.GetAccumulatedSkillPoints(levels), SkillPrice.GetAccumulatedStars(levels),
            Localize.I.Format("NotUseStarForSkillFloweringMessage", SkillPrice.GetNotUseStarLevel(levels)));
        beforeEvaluation.Init(girl);
        // The evaluation after the change comes from a simulated girl, so it can be shown before
        // anything is paid.
        afterEvaluation.Init(Scene.Order.EvaluationRankCalculator.CreateCharacterForSimulation(girl, current, target, isInbornSkill: true));
    }
}
