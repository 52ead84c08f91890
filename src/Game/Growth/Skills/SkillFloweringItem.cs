using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.GUI;

/// A step of the ladder on which a talent rises: reached, or with its price.
public sealed class SkillFloweringItem : Component
{
    [Layout] readonly Text level = null!, smallPoints = null!, mediumPoints = null!, largePoints = null!;
    [Layout] readonly SceneObject price = null!, reached = null!;
    [Layout] readonly Button buttonExecute = null!;

    Action? onExecute;

    protected override void OnCreated() => buttonExecute.OnOneClick(() => onExecute?.Invoke());

    public void SetSkill(Skill skill, bool isReached, Action onExecute)
    {
        this.onExecute = onExecute;
        level.Value = $"{skill.level}";
        ShowPrice(smallPoints, skill.requireSmall);
        ShowPrice(mediumPoints, skill.requireMedium);
        ShowPrice(largePoints, skill.requireLarge);
        (price.Active, reached.Active, buttonExecute.Interactable) = (!isReached, isReached, !isReached);
    }

    static void ShowPrice(Text points, int amount) => (points.Object.Active, points.Value) = (amount > 0, $"×{amount}");
}
