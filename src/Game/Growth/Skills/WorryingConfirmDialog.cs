/*
 * Works out what removing a drawback costs and lets the player choose the payment. The static
 * methods find the price from the drawback alone, so that WorryingModeContents can show and check
 * the same price before the dialog is opened.
 */
using Quorvin.Characters;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog;

/// Asks with what the player wants to pay for removing a drawback.
public sealed class WorryingConfirmDialog : SkillPaymentDialog<WorryingConfirmDialog, WorryingConfirmDialog.Argument>
{
    /// <param name="Words">The girl's comment.</param>
    public sealed record Argument(Character Girl, Skill TargetSkill, string Words);

    [Layout] readonly Text bodyText = null!, words = null!;
    [Layout] readonly SceneObject bubble = null!;
    [Layout] readonly Portrait face = null!;

    /// The price belongs to the skill that the drawback turns into.
    public static Skill? GetWorriedNextSkill(Skill worriedSkill) =>
        Master.Skill.GetByTreeId(worriedSkill.skillTreeId).FirstOrDefault(skill => skill.level == 1);

    public static SkillPoints GetWorriedSkillPoints(Skill worriedSkill) => SkillPrice.GetAccumulatedSkillPoints(SkillPrice.Levels(worriedSkill, 1));

    /// <summary>
    /// 0 if the tree has no skill of level 1 or that skill asks for no stars.
    /// </summary>
    public static int GetWorriedStar(Skill worriedSkill) => GetWorriedNextSkill(worriedSkill)?.requireStar ?? 0;

    public override void Show(Argument argument)
    {
        var worry = argument.TargetSkill;
        face.Person = PersonIds.Of(argument.Girl.CharacterProfileId);
        words.Value = argument.Words;
        bubble.Active = argument.Words != "";
        int stars = GetWorriedStar(worry);
        // With 0 stars only stones can pay, so the text offers no choice.
        bodyText.Value = Localize.I.Get(stars > 0 ? "ConfirmMessageSelectStarOrSoul" : "ConfirmMessageSelectSoul");
        ShowPrice(GetWorriedSkillPoints(worry), stars, Localize.I.Get("NotUseStarForWorryingMessage"));
    }
}
