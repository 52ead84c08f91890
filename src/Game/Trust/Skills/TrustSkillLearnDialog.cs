/*
 * Shows a list of skill changes, one TrustSkillDifferenceItem for each pair, and returns true when
 * the player submits and false on cancel or back.
 */
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// Asks whether skills may change, and shows what each becomes.
public sealed class TrustSkillLearnDialog : DialogBase<TrustSkillLearnDialog, List<(Skill? Before, Skill? After)>, bool>
{
    [Layout] readonly List<TrustSkillDifferenceItem> differences = [];
    [Layout] readonly Button submitButton = null!, cancelButton = null!;

    public override void Load()
    {
        submitButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(List<(Skill? Before, Skill? After)> skills)
    {
        // A null Before means that a skill is new, a null After that one is lost; the item hides
        // that side.
        differences.Fill(skills, (item, skill) => item.Show(skill.Before, skill.After));
    }
}
