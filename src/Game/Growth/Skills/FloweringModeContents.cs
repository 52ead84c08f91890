/*
 * Shows one talent and a row of steps for its higher levels, and starts the purchase of the step
 * that the player taps. SetSkill rebuilds the steps, a tapped step leads to Confirm, and the
 * answer of the payment dialog goes to SkillRaising. The opening animation runs only as the
 * success callback of that purchase.
 */
using R3;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.GUI;

/// A talent and its levels.
public sealed class FloweringModeContents : Component
{
    const string PracticeVoice = "voice_056";
    const float StepWidth = 168, StepHeight = 12;

    [Layout] readonly Text currentSkillTitle = null!, currentLevelText = null!, skillExplanationText = null!;
    [Layout] readonly SceneObject steps = null!, floweringItemPrefab = null!;
    [Layout] readonly FloweringAnimationCreator floweringAnimationCreator = null!;

    public bool IsPlayingAnimation => floweringAnimationCreator.IsPlaying;

    public void SetSkill(Character girl, Skill skill)
    {
        (currentSkillTitle.Value, skillExplanationText.Value) = (skill.title, skill.description);
        currentLevelText.Value = skill.ExSkill ? Localize.I.Get("SkillLevelExInTree")
            : Localize.I.Format("SkillLevelInTree", skill.level, Master.Skill.GetMaxLevelInTree(skill.skillTreeId));
        steps.DestroyChildren();
        // An EX skill gets no steps; the old ones are already removed at this point.
        if (skill.ExSkill) return;
        // Level 1 has no step. The index counts after the filter, so level 2 gets index 0 when the
        // levels come in order.
        foreach (var (i, level) in Master.Skill.GetByTreeId(skill.skillTreeId).Where(level => level.level > 1).Index())
        {
            var step = floweringItemPrefab.Copy<SkillFloweringItem>(steps);
            // The offset is added to the position of the copy, so the steps climb diagonally:
            // index 0 stays in place and index 2 moves by 336 and 24.
            step.Rect.Position += new System.Numerics.Vector2(StepWidth * i, StepHeight * i);
            step.SetSkill(skill, level, () => Confirm(girl, skill, level));
        }
    }

    void Confirm(Character girl, Skill current, Skill target)
    {
        AudioManager.I.PlayVoiceProfile(girl.CharacterProfileId, PracticeVoice, withDucking: false);
        // Any other answer, such as Cancelled, starts no request and changes nothing.
        SkillFloweringConfirmDialog.OpenAsObservable(new(girl, current, target)).Subscribe(answer =>
        {
            if (answer == SkillPayment.SoulStone) Scene.SkillRaising.WithStones(girl, current, target.level, Flower);
            else if (answer == SkillPayment.Star) Scene.SkillRaising.WithStars(girl, current, target.level, Flower);
        });

        // The grown girl is simulated here from the same three values as in the confirmation, not
        // read from the answer to the request.
        void Flower() => floweringAnimationCreator.Play(target, girl,
            Scene.Order.EvaluationRankCalculator.CreateCharacterForSimulation(girl, current, target, isInbornSkill: true));
    }
}
