/*
 * Shows one drawback with its price and takes the player through its removal. SetSkill fills the
 * view and stores the girl and the skill, which the later steps read. A click leads to TalkOver,
 * which pays with stones at once or asks in WorryingConfirmDialog. After the payment, Settle plays
 * the story, then the animation, and TellStrength reports the result.
 */
using Quorvin.Characters;
using R3;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.GUI;

/// A girl's drawback, and the button that removes it.
public sealed class WorryingModeContents : Component
{
    const string WorryVoice = "voice_039";

    [Layout] readonly Text currentSkillTitle = null!, description = null!, scenario = null!, strength = null!;
    [Layout] readonly Portrait face = null!;
    [Layout] readonly SoulStoneDisplayController soulStones = null!;
    [Layout] readonly Button buttonExecute = null!;
    [Layout] readonly WorryingAnimationCreator worryingAnimationCreator = null!;

    Character girl = null!;
    Skill skill = null!;

    /// True from the payment until she has laughed. Until then the changed skill stays hidden.
    public bool IsPlayingAnimation { get; private set; }

    /// <summary>
    /// Bound once. TalkOver reads the fields at the click, so it acts on the skill that was set
    /// last.
    /// </summary>
    protected override void OnCreated() => buttonExecute.OnOneClick(TalkOver);

    public void SetSkill(Character girl, Skill skill)
    {
        (this.girl, this.skill) = (girl, skill);
        face.Person = PersonIds.Of(girl.CharacterProfileId);
        (currentSkillTitle.Value, description.Value) = (skill.title, skill.description);
        scenario.Value = Master.SkillWorry.FirstOrDefault(worry => worry.skillId == skill.id)?.description ?? "";
        strength.Value = Localize.I.Format("WorryBecomes", WorryingConfirmDialog.GetWorriedNextSkill(skill)?.title);
        var stones = WorryingConfirmDialog.GetWorriedSkillPoints(skill);
        // Needing 5 with 3 owned is red, as 5 > 3. Without user data nothing is red, because a
        // comparison with null is false.
        soulStones.SetPoints(stones, Player.User.User?.skillPoints, lessThan: false);
        buttonExecute.OpenUnless(SkillPrice.IsAffordable(stones, WorryingConfirmDialog.GetWorriedStar(skill)) ? null : "TalentStonesMissing");
    }

    void TalkOver()
    {
        AudioManager.I.PlayVoiceProfile(girl.CharacterProfileId, WorryVoice, withDucking: false);
        // The price is shown beside the button, so only gems need a question.
        if (SkillPrice.IsRequiredPoints(Player.User.User?.skillPoints, WorryingConfirmDialog.GetWorriedSkillPoints(skill)))
        {
            Scene.SkillRaising.WithStones(girl, skill, skill.level + 1, Settle);
            return;
        }
        WorryingConfirmDialog.OpenAsObservable(new(girl, skill,
            AudioManager.I.ProfileLine(girl.CharacterProfileId, WorryVoice)?.Text ?? "")).Subscribe(answer =>
        {
            // Any other answer, such as closing the dialog, pays nothing.
            if (answer == SkillPayment.SoulStone) Scene.SkillRaising.WithStones(girl, skill, skill.level + 1, Settle);
            else if (answer == SkillPayment.Star) Scene.SkillRaising.WithStars(girl, skill, skill.level + 1, Settle);
        });
    }

    void Settle()
    {
        // Has to be set before the story starts: SkillView then keeps its old record and doesn't
        // reload, so the fields here still hold the drawback.
        IsPlayingAnimation = true;
        Scene.StoryListReward.Dirarorev.Play(skill.onLevelUpEpisodeId, () =>
        {
            // The story may outlast this screen, so the object is checked first.
            if (Object.Alive()) worryingAnimationCreator.Play(girl.CharacterProfileId, TellStrength);
        });
    }

    void TellStrength()
    {
        // From here on SkillView looks up the girl's new record again.
        IsPlayingAnimation = false;
        DialogUtil.ShowOkDialog(Localize.I.Get("ResultResolveWorryingTitle"),
            Localize.I.Format("ResultResolveWorryingMessage", WorryingConfirmDialog.GetWorriedNextSkill(skill)?.title ?? ""));
    }
}
