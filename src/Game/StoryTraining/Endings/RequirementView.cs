using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// All ways to win a match, of which one is enough.
public sealed class RequirementView : Component
{
    [Layout] readonly SceneObject item = null!;

    RequirementItem? met;

    /// Some matches ask for nothing.
    public bool Any { get; private set; }

    public void SetRequirement(int conditionGroup)
    {
        Object.DestroyChildren();
        var conditions = new RequirementConditions(conditionGroup);
        (Any, met) = (false, null);
        if (conditions.GradeScore > 0) Add().ShowTeam(conditions.GradeScore);
        foreach (var row in conditions.BondsEvidences) Add().ShowBonds(row);
    }

    /// The same with what is there.
    public void SetRequirement(int conditionGroup, int teamGradeScore, SuccessBondsEvidence evidence)
    {
        SetRequirement(conditionGroup);
        foreach (var way in Object.AllInChildren<RequirementItem>())
            if (way.Compare(teamGradeScore, evidence)) met ??= way;
    }

    /// Lights up what wins the match, if anything does.
    public bool LightUp()
    {
        met?.LightUp();
        return met != null;
    }

    RequirementItem Add()
    {
        var way = item.Copy<RequirementItem>(Object);
        way.IsAnother = Any;
        Any = true;
        return way;
    }
}
