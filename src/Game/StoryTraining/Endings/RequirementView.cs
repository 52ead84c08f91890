namespace Quorvin.Success;

/// All ways to win a match, of which one is enough.
public sealed class RequirementView : Component
{
    [Layout] readonly SceneObject item = null!;

    public void SetRequirement(int conditionGroup)
    {
        Object.DestroyChildren();
        var conditions = new RequirementConditions(conditionGroup);
        if (conditions.GradeScore > 0) item.Copy<RequirementItem>(Object).ShowTeam(conditions.GradeScore);
        foreach (var row in conditions.BondsEvidences) item.Copy<RequirementItem>(Object).ShowBonds(row);
    }
}
