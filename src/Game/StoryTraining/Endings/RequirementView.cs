using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// All ways to win a match, of which one is enough.
public sealed class RequirementView : Component
{
    [Layout] readonly SceneObject item = null!;

    RequirementItem? best, closestBonds;

    /// Some matches ask for nothing.
    public bool Any { get; private set; }

    public void SetRequirement(int conditionGroup)
    {
        Object.DestroyChildren();
        var conditions = new RequirementConditions(conditionGroup);
        (Any, best, closestBonds) = (false, null, null);
        if (conditions.GradeScore > 0) Add().ShowTeam(conditions.GradeScore);
        foreach (var row in conditions.BondsEvidences) Add().ShowBonds(row);
    }

    /// The same with what is there.
    public void SetRequirement(int conditionGroup, int teamGradeScore, SuccessBondsEvidence evidence)
    {
        SetRequirement(conditionGroup);
        var ways = Object.AllInChildren<RequirementItem>().ToList();
        foreach (var way in ways) way.Compare(teamGradeScore, evidence);
        (best, closestBonds) = (ways.MaxBy(way => way.Share), ways.Where(way => way.IsBonds).MaxBy(way => way.Share));
    }

    /// How much there is of what comes closest: 1 wins the match.
    public float Share => best?.Share ?? 1;

    /// Lights up what wins the match. After a loss it's what was closest of all that a run can earn.
    public void LightUp() => (Share >= 1 ? best : closestBonds)?.LightUp();

    RequirementItem Add()
    {
        var way = item.Copy<RequirementItem>(Object);
        way.IsAnother = Any;
        Any = true;
        return way;
    }
}
