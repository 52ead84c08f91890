using Quorvin.Model.Master;

namespace Quorvin.Success;

/// One way to win a match of the story training.
public sealed class RequirementItem : Component
{
    [Layout] readonly Text title = null!, count = null!;
    [Layout] readonly RankMark teamRank = null!;
    [Layout] readonly SceneObject bonds = null!, or = null!;
    [Layout] readonly Image gem = null!;

    /// It follows upon the way before it.
    public bool IsAnother { set => or.Active = value; }

    public void ShowTeam(int gradeScore)
    {
        title.Value = Localize.I.Get("StoryTrainingTeamRank");
        (teamRank.Object.Active, bonds.Active) = (true, false);
        teamRank.Rank = $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(gradeScore)}";
    }

    public void ShowBonds(SuccessMatchCondition row)
    {
        title.Value = Localize.I.Get("SuccessBonds");
        (teamRank.Object.Active, bonds.Active) = (false, true);
        var (colour, number) = row.Bonds;
        (gem.Picture, count.Value) = (Picture.Find($"ui/items/soul-{colour}"), $"×{number}");
    }
}
