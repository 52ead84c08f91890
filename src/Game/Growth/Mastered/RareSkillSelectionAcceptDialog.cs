/*
 * Plays the skill animation for one newly learned skill, with no earlier skill beside it. The
 * close button only passes a tap to the animation; the dialog closes with Unit when the animation
 * reports its end through OnComplete.
 */
using Quorvin.Model.Master;
using R3;

namespace Quorvin.Dialog;

/// Announces that she has learned a rare skill, or one through trust.
public sealed class RareSkillSelectionAcceptDialog : DialogBase<RareSkillSelectionAcceptDialog, RareSkillSelectionAcceptDialog.Argument, Unit>
{
    /// <param name="NodeType">For a skill learned through trust: selects the text that explains it.</param>
    public sealed record Argument(int CharacterProfileId, Model.Master.Skill? GetSkill, bool Participation = false, SkillNodeType? NodeType = null);

    [Layout] readonly SkillMasterAnimation animation = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load()
    {
        closeButton.OnOneClick(animation.Tap);
        animation.OnComplete = () => Close(Unit.Default);
    }

    public override void Show(Argument argument)
    {
        animation.SetSdCharacter(argument.CharacterProfileId);
        animation.SetPreviousSkill(null);
        animation.SetAfterSkill(argument.GetSkill);
        animation.SetBg(argument.Participation);
        // Must follow SetAfterSkill, which writes the skill's own description into the same text.
        // Without a node type that description stays; a node type other than these two throws.
        if (argument.NodeType is { } node) animation.SetAfterSkillDetail(node switch
        {
            SkillNodeType.CharacterSkill => Localize.I.Get("CharacterTrustGetPersonalSkill"),
            SkillNodeType.CaptainSkill => Localize.I.Get("CharacterTrustGetCaptainSkill"),
            _ => throw new ArgumentOutOfRangeException(nameof(argument), node, "skillNodeType"),
        });
    }
}
