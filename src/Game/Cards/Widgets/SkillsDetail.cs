namespace Quorvin.GUI;

/// Her learned skills, then her free slots, then those that come with a higher rarity.
public sealed class SkillsDetail : Component
{
    readonly List<SkillTitleWithUnowned> cells = [];

    [Layout] readonly SceneObject gridView = null!, cell = null!;
    [Layout] readonly SceneObject? noneSkillText;
    [Layout] readonly Button? descriptionButton;

    /// The cells appear one after another.
    [Layout] readonly bool popsIn;

    public static int MaxSlots => SharedConstants.I.character.skillSlotBase + (int)RarityEnum.SSR;

    public Action? OnClickDescription { get; set; }

    /// The visible cells, skills first.
    public IEnumerable<SkillTitleWithUnowned> Cells => cells.Where(shown => shown.Object.Active);

    protected override void OnCreated() => descriptionButton?.OnOneClick(() => OnClickDescription?.Invoke());

    /// Materials have no skills.
    public void SetNull() => ShowGrid(false);

    void ShowGrid(bool shown)
    {
        gridView.Active = shown;
        descriptionButton?.Object.Active = shown;
        noneSkillText?.Active = !shown;
    }

    public void Set(ICharacter character) => Set([.. character.AvailableSkills.StrongestFirst()], character.SkillSlots, MaxSlots);

    /// <param name="added">The skill that she has just learned.</param>
    public void Set(IReadOnlyList<Skill> skills, int availableSlots, int maxSlots, int added = 0)
    {
        ShowGrid(true);
        int count = Math.Max(skills.Count, maxSlots);
        while (cells.Count < count) cells.Add(cell.Copy<SkillTitleWithUnowned>(gridView));
        foreach (var (i, place) in cells.Index())
        {
            place.Object.Active = i < count;
            if (i < skills.Count) place.SetSkill(skills[i], isNew: skills[i].skillId == added);
            else place.SetUnowned(i < availableSlots ? SkillTitleWithUnowned.UnownedStatus.Unacquired : SkillTitleWithUnowned.UnownedStatus.Locked);
            if (popsIn && i < count) place.Rect.Pop(i);
        }
    }
}
