/*
 * Shows the skill in one of a link's two places, with a different button for a filled and an empty
 * one. Both buttons open the same dialog, after which the place is drawn again.
 */
namespace Quorvin.Scene;

/// A place for a skill that a link lends.
public sealed class LinkSkillItem : Component
{
    MemorialLink model = null!;
    int serialNumber;

    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly Button blankButton = null!, changeButton = null!;

    protected override void OnCreated()
    {
        blankButton.OnOneClick(ChangeSkill);
        changeButton.OnOneClick(ChangeSkill);
    }

    /// <param name="number">1 or 2.</param>
    public void Set(MemorialLink link, int number)
    {
        (model, serialNumber) = (link, number);
        Show();
    }

    void Show()
    {
        // The dialog's own argument finds the skill, so the place and the dialog agree on the
        // current one.
        var skill = new MemorialLinkSkillChangeDialog.Argument(model, serialNumber).CurrentSkill;
        (changeButton.Object.Active, blankButton.Object.Active) = (skill != null, skill == null);
        skillTitle.SetSkill(skill);
    }

    void ChangeSkill() => MemorialLinkSkillChangeDialog.Ask(new(model, serialNumber), _ => Show());
}
