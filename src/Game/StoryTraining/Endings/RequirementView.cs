namespace Quorvin.Success;

/// All ways to win a match, of which one is enough.
public sealed class RequirementView : Component
{
    [Layout] readonly SceneObject item = null!;

    /// Some matches ask for nothing.
    public bool Any { get; private set; }

    public void SetRequirement(int conditionGroup)
    {
        Object.DestroyChildren();
        var conditions = new RequirementConditions(conditionGroup);
        Any = false;
        if (conditions.GradeScore > 0) Add().ShowTeam(conditions.GradeScore);
        foreach (var row in conditions.BondsEvidences) Add().ShowBonds(row);

        RequirementItem Add()
        {
            var way = item.Copy<RequirementItem>(Object);
            way.IsAnother = Any;
            Any = true;
            return way;
        }
    }
}
