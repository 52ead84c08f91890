using Quorvin.Characters;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog;

/// Asks with what her worry shall be settled.
public sealed class WorryingConfirmDialog : DialogBase<WorryingConfirmDialog, WorryingConfirmDialog.Argument, SkillPayment>
{
    /// <param name="Words">What she says about it.</param>
    public sealed record Argument(Character Girl, Skill TargetSkill, string Words);

    [Layout] readonly Text bodyText = null!, words = null!, shortageWarningText = null!, incapableText = null!, starAmountText = null!;
    [Layout] readonly SceneObject bubble = null!;
    [Layout] readonly Portrait face = null!;
    [Layout] readonly Button cancelButton = null!, useStonesButton = null!, useStarButton = null!;
    [Layout] readonly RoutesButton routesButton = null!;
    [Layout] readonly SoulStoneTogetherDisplayController stoneDisplay = null!;

    /// What the worry turns into has the price.
    public static Skill? GetWorriedNextSkill(Skill worriedSkill) =>
        Master.Skill.GetByTreeId(worriedSkill.skillTreeId).FirstOrDefault(skill => skill.level == 1);

    public static SkillPoints GetWorriedSkillPoints(Skill worriedSkill) => SkillPrice.GetAccumulatedSkillPoints(SkillPrice.Levels(worriedSkill, 1));

    public static int GetWorriedStar(Skill worriedSkill) => GetWorriedNextSkill(worriedSkill)?.requireStar ?? 0;

    public override void Load()
    {
        cancelButton.OnOneClick(OnBackEvent);
        useStonesButton.OnOneClick(() => Close(SkillPayment.SoulStone));
        useStarButton.OnOneClick(() => Close(SkillPayment.Star));
    }

    protected override void OnBackEvent() => Close(SkillPayment.Cancelled);

    public override void Show(Argument argument)
    {
        var worry = argument.TargetSkill;
        face.Person = PersonIds.Of(argument.Girl.CharacterProfileId);
        words.Value = argument.Words;
        bubble.Active = argument.Words != "";
        var stones = GetWorriedSkillPoints(worry);
        stoneDisplay.Set(stones);
        bool enough = SkillPrice.IsRequiredPoints(Player.User.User?.skillPoints, stones);
        routesButton.ShowUnlessEnough(useStonesButton, stones);
        shortageWarningText.Object.Active = !enough;
        int stars = GetWorriedStar(worry);
        useStarButton.OpenUnless(SkillPrice.WhyNotWithStars(stars));
        bodyText.Value = stars > 0 ? Localize.I.Get("ConfirmMessageSelectStarOrSoul") : Localize.I.Get("ConfirmMessageSelectSoul");
        incapableText.Value = stars > 0 ? "" : Localize.I.Get("NotUseStarForWorryingMessage");
        starAmountText.Value = stars > 0 ? $"{stars}{Localize.I.Get("StarUnit")}" : "-";
    }
}
