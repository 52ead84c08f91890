using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog;

/// Asks with what a talent shall be brought into flower.
public sealed class SkillFloweringConfirmDialog : DialogBase<SkillFloweringConfirmDialog, SkillFloweringConfirmDialog.Argument, SkillPayment>
{
    public sealed record Argument(Character TargetCharacter, Skill CurrentSkill, Skill TargetSkill);

    [Layout] readonly Text skillTitleText = null!, skillLevelText = null!, skillContentText = null!, stepsText = null!, shortageWarningText = null!, incapableText = null!,
        starAmountText = null!;
    [Layout] readonly Button cancelButton = null!, useStonesButton = null!, useStarButton = null!;
    [Layout] readonly RoutesButton routesButton = null!;
    [Layout] readonly SoulStoneTogetherDisplayController stoneDisplay = null!;
    [Layout] readonly CharacterEvaluation beforeEvaluation = null!, afterEvaluation = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(OnBackEvent);
        useStonesButton.OnOneClick(() => Close(SkillPayment.SoulStone));
        useStarButton.OnOneClick(() => Close(SkillPayment.Star));
    }

    protected override void OnBackEvent() => Close(SkillPayment.Cancelled);

    public override void Show(Argument argument)
    {
        var (girl, current, target) = argument;
        (skillTitleText.Value, skillContentText.Value) = (target.title, target.description);
        skillLevelText.Value = Localize.I.Format("SkillFloweringRank", target.level);
        var levels = SkillPrice.Levels(current, target.level);
        stepsText.Value = levels.Count > 1 ? Localize.I.Format("TalentStepsTogether", string.Join(" + ", levels.Select(level => level.level))) : "";
        var stones = SkillPrice.GetAccumulatedSkillPoints(levels);
        stoneDisplay.Set(stones);
        bool enough = SkillPrice.IsRequiredPoints(Player.User.User?.skillPoints, stones);
        routesButton.ShowUnlessEnough(useStonesButton, stones);
        shortageWarningText.Object.Active = !enough;
        int stars = SkillPrice.GetAccumulatedStars(levels);
        useStarButton.OpenUnless(SkillPrice.WhyNotWithStars(stars));
        starAmountText.Value = stars > 0 ? $"{stars}{Localize.I.Get("StarUnit")}" : "-";
        incapableText.Value = stars > 0 ? "" : Localize.I.Format("NotUseStarForSkillFloweringMessage", SkillPrice.GetNotUseStarLevel(levels));
        beforeEvaluation.Init(girl);
        afterEvaluation.Init(Scene.Order.EvaluationRankCalculator.CreateCharacterForSimulation(girl, current, target, isInbornSkill: true));
    }
}
