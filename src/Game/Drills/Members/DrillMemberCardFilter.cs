using R3;
using Element = Quorvin.Model.Enum.Element;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Scene.Drill;

/// Hides cards that already know the skill of the drill, and those of other elements.
public sealed class DrillMemberCardFilter : Component
{
    [Layout] readonly Toggle originalSkillFilterButton = null!;

    /// In the order of the elements.
    [Layout] readonly List<Toggle> elements = [];

    Skill? learnableOriginalSkill;

    public event Action? OnSelectChange;

    protected override void OnCreated()
    {
        foreach (var toggle in elements) Own(toggle.Changes.Subscribe(_ => Choose()));
        Own(originalSkillFilterButton.Changes.Subscribe(_ => OnSelectChange?.Invoke()));
    }

    // Selecting all elements is the same as selecting none.
    void Choose()
    {
        if (elements.TrueForAll(toggle => toggle.IsOn)) elements.ForEach(toggle => toggle.IsOn = false);
        else OnSelectChange?.Invoke();
    }

    /// Shows only cards that can still learn the skill.
    public bool IsOriginalSkillFiltered => originalSkillFilterButton.IsOn;

    /// <param name="learnableOriginalSkill">The skill that only this drill teaches, if any.</param>
    public void ResetFilter(Skill? learnableOriginalSkill)
    {
        this.learnableOriginalSkill = learnableOriginalSkill;
        originalSkillFilterButton.Object.Active = originalSkillFilterButton.IsOn = learnableOriginalSkill != null;
        elements.ForEach(toggle => toggle.IsOn = false);
    }

    public List<Character> FilteredCharacters(List<Character> originCharacters) => originCharacters.FindAll(character =>
        !(originalSkillFilterButton.IsOn && character.AllSkills.Exists(skill => skill.skillId == learnableOriginalSkill?.id))
        && (elements.TrueForAll(toggle => !toggle.IsOn) || character.CharacterMaster?.Element is { } element and not Element.None
            && elements[(int)element].IsOn));
}
