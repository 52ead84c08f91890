namespace Quorvin.Scene.Drill;

/// All that a drill has done for one girl.
public sealed class DrillResultDetailView : DrillPanel
{
    [Layout] readonly CharacterListItem characterImage = null!;
    [Layout] readonly Text fullName = null!, levelText = null!, effortText = null!;
    [Layout] readonly SceneObject level = null!, effort = null!, potential = null!, inborn = null!, learned = null!, skillOrigin = null!;
    [Layout] readonly Button closeButton = null!;

    /// In the order of the server's numbers, from "throwing" on.
    [Layout] readonly List<Image> imageList = [];

    readonly List<SkillTitle> inbornSkills = [], learnedSkills = [];

    protected override void OnCreated() => closeButton.OnOneClick(Back);

    public override void Back() => Exit(turnOff: true);

    public void Show(DrillEffect drillEffect)
    {
        Enter();
        if (drillEffect.UserCharacter is not { } girl) return;
        characterImage.SetCharacter(girl, skinOn: true);
        fullName.Value = girl.ProfileMaster?.FullName ?? "";
        var gains = drillEffect.Effects;
        SetLevelText(girl, gains.OfType<DrillEffectExp>().FirstOrDefault());
        SetEffortText(girl, [.. gains.OfType<DrillEffectStatusEffort>()]);
        SetPotential([.. gains.OfType<DrillEffectPotential>()]);
        ShowSkills(inborn, inbornSkills, [.. gains.OfType<DrillEffectInbornSkill>().Take(1).SelectMany(gain => gain.AfterSkillIds)], isInborn: true);
        ShowSkills(learned, learnedSkills, [.. new[] { drillEffect.SkillEffects?.SkillId, drillEffect.OriginalSkillEffects?.SkillId }.OfType<int>()],
            isInborn: false);
    }

    void SetLevelText(Character girl, DrillEffectExp? gain)
    {
        level.Active = gain != null;
        if (gain == null) return;
        int levels = girl.GetLevelFromTotalExp(girl.exp + gain.AddedExp) - girl.level;
        levelText.Value = levels > 0 ? $"+{levels}" : Localize.I.Format("DrillResultSameLevel", gain.AddedExp);
    }

    void SetEffortText(Character girl, List<DrillEffectStatusEffort> efforts)
    {
        effort.Active = efforts.Count > 0;
        effortText.Value = string.Join('\n', efforts.Select(gain =>
        {
            string kind = Localize.I.Get($"{DrillEffectUtility.StatusEffortType(gain.StatusType)}");
            string arrow = StatusEffort.CheckPlusEffect(girl.StatusEffort, gain) ? "↑" : "↓";
            return $"{kind}  {arrow} {gain.AfterValue}";
        }));
    }

    void SetPotential(List<DrillEffectPotential> potentials)
    {
        potential.Active = potentials.Count > 0;
        foreach (var (i, image) in imageList.Index())
        {
            var gain = potentials.Find(gain => gain.StatusType - SharedConstants.I.statusType.throwing == i);
            image.Object.Parent!.Active = gain != null;
            if (gain != null) image.Picture = RankIcon.GetSprite(gain.AfterValue);
        }
    }

    void ShowSkills(SceneObject block, List<SkillTitle> rows, List<int> skillIds, bool isInborn)
    {
        block.Active = skillIds.Count > 0;
        rows.Fill(skillIds, () => skillOrigin.Copy<SkillTitle>(block),
            (row, skillId) => row.SetSkill(new Skill { skillId = skillId, isInborn = isInborn, active = true }));
    }
}
