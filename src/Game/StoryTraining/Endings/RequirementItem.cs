using Quorvin.Model.Master;
using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// One of the conditions that win a match in story training.
public sealed class RequirementItem : Component
{
    [Layout] readonly Text title = null!, count = null!, strength = null!;
    [Layout] readonly SceneObject or = null!;
    [Layout] readonly Image gem = null!;

    /// The team's values, shown only for a comparison.
    [Layout] readonly SceneObject? team, decisive, tick;
    [Layout] readonly Text? missing;

    int gradeScore;
    SuccessMatchCondition? row;

    /// The condition is an alternative to the previous one.
    public bool IsAnother { set => or.Active = value; }

    public bool IsBonds => row != null;

    /// How far the condition is met: 1 is enough.
    public float Share { get; private set; }

    public void ShowTeam(int gradeScore)
    {
        this.gradeScore = gradeScore;
        gem.Object.Active = false;
        (title.Value, strength.Value) = (Localize.I.Get("LineUpStrength"), $"{gradeScore:N0}");
    }

    public void ShowBonds(SuccessMatchCondition row)
    {
        this.row = row;
        team?.Active = false;
        title.Value = Localize.I.Get("SuccessBonds");
        var (color, number) = row.Bonds;
        (gem.Picture, count.Value) = (Picture.Find($"ui/items/soul-{color}"), $"×{number}");
    }

    /// Compares the condition with the team's values.
    public void Compare(int teamGradeScore, SuccessBondsEvidence evidence)
    {
        var (have, needed) = row == null ? (teamGradeScore, gradeScore) : (evidence.Of(row.Bonds.Color), row.Bonds.Number);
        Share = (float)have / needed;
        (row == null ? strength : count).Value = $"{have:N0}/{needed:N0}";
        tick?.Active = have >= needed;
        missing?.Value = have >= needed ? "" : Localize.I.Format("StoryTrainingShort", needed - have);
    }

    public void LightUp() => decisive?.Active = true;
}
