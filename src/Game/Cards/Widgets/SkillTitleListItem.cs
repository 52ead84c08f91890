/*
 * Makes a skill's name plate selectable: clicks go to one callback, and the information button
 * reports through an event. The plate holds the skill, so Skill returns what SetSkill last gave
 * it. A click doesn't select by itself; that takes a call to SetSelected.
 */
using R3;

namespace Quorvin.GUI;

/// A skill in a list from which the player chooses.
public sealed class SkillTitleListItem : Component
{
    [Layout] readonly SkillTitle title = null!;
    [Layout] readonly Button selectButton = null!;
    [Layout] readonly SceneObject cursor = null!;
    [Layout] readonly PushButton? infoButton;
    [Layout] readonly SceneObject? learnedIcon, insettingIcon;
    [Layout] readonly Text? description;

    Action? onClick;

    /// The player presses the information button, or releases it: then the skill is null.
    public event Action<Model.Master.Skill?>? OnSkillInformationRequested;

    public Model.Master.Skill? Skill => title.Skill;
    public bool Selected { get; private set; }

    protected override void OnCreated()
    {
        // The callback is looked up at each click, so SetOnClick can come later and replaces the
        // previous one. Clicks while muted are dropped.
        Own(selectButton.Clicks.Where(_ => !ButtonExtensions.Muted).Subscribe(_ => onClick?.Invoke()));
        infoButton?.OnStateChanged += pressed => OnSkillInformationRequested?.Invoke(pressed ? Skill : null);
    }

    public void SetSkill(Model.Master.Skill skill)
    {
        title.SetSkill(skill);
        description?.Value = skill.description;
    }

    /// <summary>
    /// Also tells the plate whether the skill is a talent, but leaves the description text alone.
    /// </summary>
    public void SetSkill(Model.Skill skill) => title.SetSkill(skill);
    public void SetOnClick(Action callback) => onClick = callback;
    public void SetLearned(bool isLearned) => learnedIcon?.Active = isLearned;
    public void SetInSetting(bool inSetting) => insettingIcon?.Active = inSetting;
    public void SetSelected(bool selected) => cursor.Active = Selected = selected;
}
