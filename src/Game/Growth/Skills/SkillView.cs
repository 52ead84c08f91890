namespace Quorvin.Scene;

/// A girl's talents. Below them, the selected one shows its levels, or a drawback can be removed.
public sealed class SkillView : Component
{
    const int MaxSkillCount = 4;

    [Layout] readonly SceneObject skillRows = null!, skillTitlePrefab = null!, noSkills = null!;
    [Layout] readonly SoulStoneDisplayController possessionSouls = null!;
    [Layout] readonly FloweringModeContents floweringModeContents = null!;
    [Layout] readonly WorryingModeContents worryingModeContents = null!;

    readonly List<SkillTitleListItem> skillIcons = [];
    Character? character;

    /// The tree of the selected skill; 0 for none.
    int selectedSkillId;

    public bool IsPlayingAnimation => floweringModeContents.IsPlayingAnimation || worryingModeContents.IsPlayingAnimation;

    /// The server's answers create new records, so a changed girl has to be shown again. While
    /// another tab is open, that one decides when the screen is updated.
    public void Initialize(Character character, Action onCharacterUpdated)
    {
        ulong id = character.id;
        Watch(() => Object.ActiveInTree && !worryingModeContents.IsPlayingAnimation ? Player.Character.GetCharacterById(id) : this.character, changed =>
        {
            if (changed == null) return;
            CreateSkillIcons(changed);
            onCharacterUpdated();
        });
        Watch(() => Player.User.User, user =>
        {
            possessionSouls.SetPoints(user?.skillPoints, null, lessThan: true);
            ReloadView();       // the player may be able to afford more now
        });
    }

    public void ReloadView()
    {
        if (character != null && !IsPlayingAnimation) SwitchSkillContents();
    }

    void CreateSkillIcons(Character girl)
    {
        character = girl;
        KeepSelection();
        skillRows.DestroyChildren();
        skillIcons.Clear();
        foreach (var skill in girl.InbornSkills.Where(skill => skill.SkillMaster != null).Take(MaxSkillCount))
        {
            var row = skillTitlePrefab.Copy<SkillTitleListItem>(skillRows);
            row.SetSkill(skill);
            row.SetOnClick(() =>
            {
                selectedSkillId = skill.SkillMaster!.skillTreeId;
                SwitchSkillContents();
            });
            skillIcons.Add(row);
        }
        noSkills.Active = skillIcons.Count == 0;
        SwitchSkillContents();
    }

    /// A talent that the hall of fame has improved stays selected. At first it is the one that helps her most.
    void KeepSelection()
    {
        var trees = character!.InbornSkills.Select(skill => skill.SkillMaster?.skillTreeId ?? 0).ToList();
        if (trees.Contains(selectedSkillId)) return;
        var perfected = Master.CharacterHallOfFameInbornSkill.GetByCharacterId(character.characterId)
            .FirstOrDefault(change => Master.Skill.Get(change.beforeSkillId)?.skillTreeId == selectedSkillId);
        int next = Master.Skill.Get(perfected?.afterSkillId ?? 0)?.skillTreeId ?? 0;
        selectedSkillId = trees.Contains(next) ? next : character.NextTalent?.skillTreeId ?? trees.FirstOrDefault();
    }

    void SwitchSkillContents()
    {
        var current = character!.InbornSkills.Select(skill => skill.SkillMaster).FirstOrDefault(skill => skill?.skillTreeId == selectedSkillId);
        foreach (var row in skillIcons) row.SetSelected(row.Skill == current);
        floweringModeContents.Object.Active = current is { isWorry: false };
        worryingModeContents.Object.Active = current is { isWorry: true };
        if (current is { isWorry: true }) worryingModeContents.SetSkill(character, current);
        else if (current != null) floweringModeContents.SetSkill(character, current);
    }
}
