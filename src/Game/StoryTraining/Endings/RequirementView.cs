using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// All conditions that win a match. One of them is enough.
public sealed class RequirementView : Component
{
    [Layout] readonly SceneObject item = null!;

    RequirementItem? best, closestBonds;

    /// Some matches have no conditions.
    public bool Any { get; private set; }

    public void SetRequirement(int conditionGroup)
    {
        Object.DestroyChildren();
        var conditions = new RequirementConditions(conditionGroup);
        (Any, best, closestBonds) = (false, null, null);
        if (conditions.GradeScore > 0) Add().ShowTeam(conditions.GradeScore);
        foreach (var row in conditions.BondsEvidences) Add().ShowBonds(row);
    }

    /// Also shows how far each condition is met.
    public void SetRequirement(int conditionGroup, int teamGradeScore, SuccessBondsEvidence evidence)
    {
        SetRequirement(conditionGroup);
        var ways = Object.AllInChildren<RequirementItem>().ToList();
        foreach (var way in ways) way.Compare(teamGradeScore, evidence);
        (best, closestBonds) = (ways.MaxBy(way => way.Share), ways.Where(way => way.IsBonds).MaxBy(way => way.Share));
    }

    /// How far the best condition is met: 1 wins the match.
    public float Share => best?.Share ?? 1;

    /// Highlights the condition that wins the match. After a defeat, highlights the one that was closest.
    public void LightUp() => (Share >= 1 ? best : closestBonds)?.LightUp();

    RequirementItem Add()
    {
        var way = item.Copy<RequirementItem>(Object);
        way.IsAnother = Any;
        Any = true;
        return way;
    }
}
