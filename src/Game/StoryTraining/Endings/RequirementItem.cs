using Quorvin.Model.Master;
using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// One way to win a match of the story training.
public sealed class RequirementItem : Component
{
    [Layout] readonly Text title = null!, count = null!, strength = null!;
    [Layout] readonly SceneObject or = null!;
    [Layout] readonly Image gem = null!;

    /// Seen only where it is compared with what is there.
    [Layout] readonly SceneObject? team, decisive, tick;
    [Layout] readonly Text? missing;

    int gradeScore;
    SuccessMatchCondition? row;

    /// It follows upon the way before it.
    public bool IsAnother { set => or.Active = value; }

    public bool IsBonds => row != null;

    /// How much of it is there: 1 is enough.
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
        var (colour, number) = row.Bonds;
        (gem.Picture, count.Value) = (Picture.Find($"ui/items/soul-{colour}"), $"×{number}");
    }

    /// Shows what there is of it.
    public void Compare(int teamGradeScore, SuccessBondsEvidence evidence)
    {
        var (have, needed) = row == null ? (teamGradeScore, gradeScore) : (evidence.Of(row.Bonds.Colour), row.Bonds.Number);
        Share = (float)have / needed;
        (row == null ? strength : count).Value = $"{have:N0}/{needed:N0}";
        tick?.Active = have >= needed;
        missing?.Value = have >= needed ? "" : Localize.I.Format("StoryTrainingShort", needed - have);
    }

    public void LightUp() => decisive?.Active = true;
}
