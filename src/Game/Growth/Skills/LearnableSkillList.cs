using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// The skills that a girl has learned or can learn, each with its levels. The player selects one to read about it.
public sealed class LearnableSkillList : Component
{
    const float PaleAlpha = 0.45f;

    readonly List<(SkillTitleListItem Row, CharacterSkill Skill)> rows = [];

    [Layout] readonly SceneObject ladder = null!, step = null!;
    [Layout] readonly Text skillTitle = null!, skillDescription = null!;

    public int Count => rows.Count;
    public Action<CharacterSkill>? OnSelected { get; set; }

    /// <param name="learned">Her learned skills, shown even if her card no longer teaches them.</param>
    /// <param name="withTrust">Includes skills that are learned through trust.</param>
    /// <param name="marked">Marks the learned skills.</param>
    public void Show(ICharacter character, List<Model.Skill> learned, bool withTrust, bool marked)
    {
        var content = Get<ScrollView>()!.Content!.Object;
        content.DestroyChildren();
        rows.Clear();
        skillTitle.Value = skillDescription.Value = "";
        var learnable = Master.CharacterSkill.GetByCharacterId(character.CharacterId)
            .Where(skill => !skill.isInborn && skill.SkillMaster != null && (withTrust || !skill.HasTrustCondition)).ToList();
        var others = learned.Where(held => held.SkillMaster != null && !learnable.Exists(skill => skill.skillId == held.skillId))
            .Select(held => held.ConvertToCharacterSkill(0, 0));
        foreach (var tree in learnable.Concat(others).InTrees(skill => skill.SkillMaster!).GroupBy(skill => skill.SkillMaster!.skillTreeId))
        {
            var levels = ladder.Copy(content);
            var title = levels.Find("title")!;
            title.Get<SkillTitle>()!.SetSkill(tree.First().SkillMaster);
            var next = tree.LastOrDefault(skill => !learned.Exists(held => held.skillId == skill.skillId)) ?? tree.First();
            title.Get<Button>()!.OnOneClick(() => Select(next));
            foreach (var skill in tree.Reverse()) AddStep(levels.Find("steps")!, skill, marked ? learned.Find(held => held.skillId == skill.skillId) : null);
        }
    }

    void AddStep(SceneObject steps, CharacterSkill skill, Model.Skill? held)
    {
        var shown = step.Copy<SkillTitleListItem>(steps);
        shown.SetSkill(skill.SkillMaster!);
        shown.SetInSetting(held?.active == true);
        shown.SetLearned(held?.active == false);
        shown.SetOnClick(() => Select(skill));
        rows.Add((shown, skill));
    }

    /// Highlights the levels that she could learn at once.
    public void Highlight(Func<CharacterSkill, bool> isWithinReach)
    {
        foreach (var (shown, skill) in rows) shown.Object.GetOrAdd<Group>().Alpha = isWithinReach(skill) ? 1 : PaleAlpha;
    }

    public void Select(CharacterSkill skill)
    {
        foreach (var (shown, its) in rows) shown.SetSelected(its.skillId == skill.skillId);
        (skillTitle.Value, skillDescription.Value) = (skill.SkillMaster?.TitleWithLevel ?? "", skill.SkillMaster?.description ?? "");
        OnSelected?.Invoke(skill);
    }
}
