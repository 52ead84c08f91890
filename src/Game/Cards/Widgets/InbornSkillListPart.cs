/*
 * Fills a container with one copied title per talent, starting from empty each time, and remembers
 * the girl for the dialog behind the button.
 */
namespace Quorvin.GUI;

/// A girl's talents, with drawbacks last. The button shows their details.
public sealed class InbornSkillListPart : Component
{
    [Layout] readonly SceneObject inbornSkillBase = null!, skillPrefab = null!, troubleTitleOrigin = null!;
    [Layout] readonly ToggleButton inbornSkillButton = null!;

    ICharacter? selectingCharacter;

    protected override void OnCreated()
    {
        // The girl is read at the click, not here, so the button may only be on while one is set.
        inbornSkillButton.CheckButtonOn.OnOneClick(() => SkillListDialog.Open(new(selectingCharacter!.InbornSkills.WorriesLast())));
        Init();
    }

    /// Shows no girl.
    public void Init()
    {
        selectingCharacter = null;
        inbornSkillButton.SetState(false);
        ClearInbornSkill();
    }

    public void SetInbornSkills(ICharacter character)
    {
        selectingCharacter = character;
        ClearInbornSkill();
        bool titled = false;
        foreach (var skill in character.InbornSkills.WorriesLast())
        {
            // One heading is enough because WorriesLast puts the drawbacks at the end: talents A,
            // B and drawbacks C, D give A, B, heading, C, D.
            if (skill.SkillMaster is { isWorry: true } && !titled)
            {
                troubleTitleOrigin.Copy(inbornSkillBase);
                titled = true;
            }
            skillPrefab.Copy<SkillTitleListItem>(inbornSkillBase).SetSkill(skill);
        }
        inbornSkillButton.SetState(true);
    }

    public void ClearInbornSkill() => inbornSkillBase.DestroyChildren();
}
