namespace Quorvin.GUI;

/// What somebody was born with, her worries last. The button tells more about it.
public sealed class InbornSkillListPart : Component
{
    [Layout] readonly SceneObject inbornSkillBase = null!, skillPrefab = null!, troubleTitleOrigin = null!;
    [Layout] readonly ToggleButton inbornSkillButton = null!;

    ICharacter? selectingCharacter;

    protected override void OnCreated()
    {
        inbornSkillButton.CheckButtonOn.OnOneClick(() => SkillListDialog.Open(new(selectingCharacter!.InbornSkills.WorriesLast())));
        Init();
    }

    /// Nobody is chosen.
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
