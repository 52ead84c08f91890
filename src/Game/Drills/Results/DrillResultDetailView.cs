/*
 * Fills the detail panel for one girl from her drill effect. Show opens the panel, sorts the mixed
 * list of gains by their type and hands each kind to a method that fills its block, or hides the
 * block when there is nothing to show. The girl inside the effect still has her values from before
 * the drill, while the player's data hold the new ones, so growth is the difference between the
 * two.
 */
using Quorvin.Characters;

namespace Quorvin.Scene.Drill;

/// Everything that one girl has gained from a drill, and her next goals.
public sealed class DrillResultDetailView : DrillPanel
{
    [Layout] readonly CharacterListItem characterImage = null!;
    [Layout] readonly SmallFigure figure = null!;
    [Layout] readonly Text fullName = null!, levelText = null!, next = null!, effortText = null!;
    [Layout] readonly Gauge experience = null!;
    [Layout] readonly GrownValues values = null!;
    [Layout] readonly SceneObject effort = null!, potential = null!, inborn = null!, learned = null!, skillOrigin = null!;
    [Layout] readonly Button closeButton = null!;

    /// Indexed by the server's numbers, starting with "throwing".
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
        (figure.Person, figure.Motion) = (PersonIds.Of(girl), Match.Feelings.JoyOf(girl));
        var gains = drillEffect.Effects;
        // If the player's data don't have her, she is compared with herself and no growth appears.
        ShowGrowth(girl, Player.Character.GetCharacterById(girl.id) ?? girl);
        SetEffortText(girl, [.. gains.OfType<DrillEffectStatusEffort>()]);
        SetPotential([.. gains.OfType<DrillEffectPotential>()]);
        // Only the first gain of this type counts, but with all the skill ids it holds.
        ShowSkills(inborn, inbornSkills, [.. gains.OfType<DrillEffectInbornSkill>().Take(1).SelectMany(gain => gain.AfterSkillIds)], isInborn: true);
        // Either effect may be missing; OfType drops the null ids, so a lone skill 5 gives [5] and
        // none at all gives an empty list, which hides the block.
        ShowSkills(learned, learnedSkills, [.. new[] { drillEffect.SkillEffects?.SkillId, drillEffect.OriginalSkillEffects?.SkillId }.OfType<int>()],
            isInborn: false);
    }

    void ShowGrowth(Character before, Character after)
    {
        levelText.Value = after.level > before.level ? $"Lv {before.level} → {after.level}" : $"Lv {after.level}";
        var progress = new LevelProgress(after, 0);
        (experience.Value, next.Value) = (progress.Share, progress.Words);
        foreach (var value in values.Between(before, after)) value.End();
    }

    void SetEffortText(Character girl, List<DrillEffectStatusEffort> efforts)
    {
        effort.Active = efforts.Count > 0;
        // The server's value is the new total, so the old one is subtracted: 120 after 100 reads
        // "+20", 95 after 100 reads "-5", and no change reads "+0". Without earlier effort the old
        // value counts as 0.
        effortText.Value = string.Join('\n', efforts.Select(gain =>
        {
            var kind = DrillEffectUtility.StatusEffortType(gain.StatusType);
            int before = girl.StatusEffort?.GetValueByEffectType(kind) ?? 0;
            return $"{Localize.I.Get($"{kind}")}  {gain.AfterValue - before:+0;-0}";
        }));
    }

    void SetPotential(List<DrillEffectPotential> potentials)
    {
        potential.Active = potentials.Count > 0;
        foreach (var (i, image) in imageList.Index())
        {
            // The status numbers are shifted so that "throwing" matches image 0, the next number
            // image 1, and so on. The images must stay in that order.
            var gain = potentials.Find(gain => gain.StatusType - SharedConstants.I.statusType.throwing == i);
            // Switches the parent, so that whatever surrounds the picture disappears with it.
            image.Object.Parent!.Active = gain != null;
            if (gain != null) image.Picture = RankIcon.GetSprite(gain.AfterValue);
        }
    }

    void ShowSkills(SceneObject block, List<SkillTitle> rows, List<int> skillIds, bool isInborn)
    {
        block.Active = skillIds.Count > 0;
        // New rows are copied into the given block, which is why inborn and learned skills each
        // need a list of their own.
        rows.Fill(skillIds, () => skillOrigin.Copy<SkillTitle>(block),
            (row, skillId) => row.SetSkill(new Skill { skillId = skillId, isInborn = isInborn, active = true }));
    }
}
