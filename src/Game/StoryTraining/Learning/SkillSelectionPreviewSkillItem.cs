namespace Quorvin.Success.SkillSelection;

/// A skill that comes, or one that will rest.
public sealed class SkillSelectionPreviewSkillItem : Component
{
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly SceneObject newImage = null!, restImage = null!;

    public void SetSkill(Exchange exchange)
    {
        skillTitle.SetSkill(exchange.Skill!);
        (newImage.Active, restImage.Active) = (exchange.Selection, !exchange.Selection);
    }
}
