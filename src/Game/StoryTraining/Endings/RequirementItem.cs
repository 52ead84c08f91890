using Quorvin.Model.Master;
using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// One way to win a match of the story training.
public sealed class RequirementItem : Component
{
    [Layout] readonly Text title = null!, count = null!;
    [Layout] readonly RankMark teamRank = null!;
    [Layout] readonly SceneObject bonds = null!, or = null!;
    [Layout] readonly Image gem = null!;

    /// Seen only where it is compared with what is there.
    [Layout] readonly RankMark? ownRank;
    [Layout] readonly SceneObject? team, decisive, tick;

    int gradeScore;
    SuccessMatchCondition? row;

    /// It follows upon the way before it.
    public bool IsAnother { set => or.Active = value; }

    public void ShowTeam(int gradeScore)
    {
        this.gradeScore = gradeScore;
        title.Value = Localize.I.Get("LineUpStrength");
        (teamRank.Object.Active, bonds.Active) = (true, false);
        teamRank.Rank = $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(gradeScore)}";
    }

    public void ShowBonds(SuccessMatchCondition row)
    {
        this.row = row;
        title.Value = Localize.I.Get("SuccessBonds");
        (teamRank.Object.Active, bonds.Active) = (false, true);
        var (colour, number) = row.Bonds;
        (gem.Picture, count.Value) = (Picture.Find($"ui/items/soul-{colour}"), $"×{number}");
    }

    /// Shows what there is of it, and tells whether that is enough.
    public bool Compare(int teamGradeScore, SuccessBondsEvidence evidence)
    {
        team?.Active = row == null;
        ownRank?.Rank = $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(teamGradeScore)}";
        var (have, needed) = row == null ? (teamGradeScore, gradeScore) : (evidence.Of(row.Bonds.Colour), row.Bonds.Number);
        count.Value = $"{have}/{needed}";
        tick?.Active = have >= needed;
        return have >= needed;
    }

    public void LightUp() => decisive?.Active = true;
}
