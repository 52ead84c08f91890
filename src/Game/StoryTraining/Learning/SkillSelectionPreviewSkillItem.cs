namespace Quorvin.Success.SkillSelection;

/// A skill that is gained or deactivated, with its effect in a match.
public sealed class SkillSelectionPreviewSkillItem : Component
{
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly Text effect = null!;
    [Layout] readonly SceneObject newImage = null!, restImage = null!;

    public void SetSkill(Exchange exchange)
    {
        skillTitle.SetSkill(exchange.Skill!);
        effect.Value = exchange.Skill!.description;
        (newImage.Active, restImage.Active) = (exchange.Selection, !exchange.Selection);
    }
}
