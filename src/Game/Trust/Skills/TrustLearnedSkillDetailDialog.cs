/*
 * Lists the learned skills as rows and shows the description of the selected one. Show builds the
 * rows anew on each call; Select, reached by a tap or from Show for the first skill, moves the
 * highlight and writes the description.
 */
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// The skills that a girl has learned through trust. A tap explains one of them.
public sealed class TrustLearnedSkillDetailDialog : DialogBase<TrustLearnedSkillDetailDialog, TrustLearnedSkillDetailDialog.Argument>
{
    public sealed record Argument(int ProfileId, List<Skill> Skills);

    [Layout] readonly TrustSpeaker speaker = null!;
    [Layout] readonly SceneObject skillTitleListItem = null!, content = null!, noSkillsText = null!, details = null!;
    [Layout] readonly Text description = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        var skills = argument.Skills;
        speaker.Show(argument.ProfileId, AudioManager.ChatVoice);
        // Rows that an earlier Show left under content would otherwise stay in the list.
        content.DestroyChildren();
        foreach (var skill in skills)
        {
            var row = skillTitleListItem.Copy<SkillTitleListItem>(content);
            row.SetSkill(skill);
            row.SetOnClick(() => Select(row, skill));
            // Reading skills[0] needs no check, because the loop body runs only when there is an
            // entry. With an empty list nothing is selected and details is hidden below.
            if (skill == skills[0]) Select(row, skill);
        }
        noSkillsText.Active = skills.Count == 0;
        details.Active = skills.Count > 0;
    }

    void Select(SkillTitleListItem row, Skill skill)
    {
        foreach (var other in content.AllInChildren<SkillTitleListItem>()) other.SetSelected(other == row);
        description.Value = skill.description;
    }
}
