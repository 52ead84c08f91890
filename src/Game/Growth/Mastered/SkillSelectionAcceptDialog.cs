using System.Collections;
using Quorvin.Characters;
using R3;

namespace Quorvin.Dialog;

/// A common skill has been learned, by a whole team after a training run. It goes by itself.
public sealed class SkillSelectionAcceptDialog : DialogBase<SkillSelectionAcceptDialog, SkillSelectionAcceptDialog.Argument?, Unit>
{
    /// <param name="Profiles">Who rejoices.</param>
    /// <param name="Skill">The best of all that were learned.</param>
    public sealed record Argument(IReadOnlyList<int> Profiles, Model.Master.Skill Skill);

    const float Moment = 1.5f, TeamMoment = 2.6f;

    [Layout] readonly SceneObject normalAnimation = null!, teamAnimation = null!;
    [Layout] readonly SceneObject girls = null!;
    [Layout] readonly SkillTitle skill = null!;

    public override void Show(Argument? team)
    {
        (team == null ? normalAnimation : teamAnimation).Active = true;
        MaskObject?.Active = team != null;
        if (team != null)
        {
            skill.SetSkill(team.Skill);
            foreach (var (i, figure) in girls.AllInChildren<SmallFigure>(inactive: true).Index())
            {
                figure.Object.Active = i < team.Profiles.Count;
                if (i < team.Profiles.Count) figure.Person = PersonIds.Of(team.Profiles[i]);
            }
        }
        Run(CloseSoon(team == null ? Moment : TeamMoment));
    }

    IEnumerator CloseSoon(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Close();
    }
}
