using System.Collections;
using Quorvin.Characters;
using R3;

namespace Quorvin.Dialog;

/// Celebrates all girls who have learned something in a training run. It closes by itself, or after a tap.
public sealed class SkillsLearnedDialog : DialogBase<SkillsLearnedDialog, SkillsLearnedDialog.Argument, Unit>
{
    /// <param name="Profiles">The girls who have learned something.</param>
    /// <param name="Skills">All learned skills, the best ones first.</param>
    public sealed record Argument(IReadOnlyList<int> Profiles, IReadOnlyList<Model.Master.Skill> Skills);

    const float Moment = 2.6f, Near = 1.5f;
    const int MostSkills = 3, Few = 5;

    [Layout] readonly SceneObject girls = null!, skills = null!, skillOrigin = null!;

    public override void Show(Argument team)
    {
        foreach (var skill in team.Skills.Take(MostSkills)) skillOrigin.Copy<SkillTitle>(skills).SetSkill(skill);
        foreach (var (i, figure) in girls.AllInChildren<SmallFigure>(inactive: true).Index())
        {
            figure.Object.Active = i < team.Profiles.Count;
            if (i < team.Profiles.Count) (figure.Person, figure.Motion) = (PersonIds.Of(team.Profiles[i]), Match.Feelings.JoyOf(team.Profiles[i]));
        }
        if (team.Profiles.Count <= Few) girls.Rect.Scale = new(Near);
        Run(CloseSoon());
    }

    IEnumerator CloseSoon()
    {
        yield return Wait.Seconds(Moment);
        Close();
    }
}
