/*
 * Compares a girl before and after a lesson and then opens a dialog to celebrate it. Show expects
 * before as a snapshot from ahead of the lesson and character in her present state, since grade
 * and evaluation are computed from both. The lesson scene and SkillAcquisitionResultDialog both
 * draw their result with it.
 */
namespace Quorvin.GUI;

/// The effect of a lesson on a girl.
public sealed class LessonResult : Component
{
    [Layout] readonly MemberCard card = null!;
    [Layout] readonly Image characterImage = null!;
    [Layout] readonly Text asKnownasName = null!, fullName = null!, skillDescription = null!;
    [Layout] readonly SkillTitleWithUnowned beforeSkillTitle = null!, afterSkillTitle = null!;
    [Layout] readonly SkillsDetail slots = null!;
    [Layout] readonly SkillGrade skillGrade = null!;
    [Layout] readonly EvaluationField evaluation = null!;

    public void Show(Character before, Character character, Skill? removed, Skill learned)
    {
        (card.Rarity, card.HallOfFame, card.Position) = (character.Rarity, character.isHallOfFame, character.MarkedPosition);
        characterImage.Picture = (character.SkinCharacter ?? character.CharacterMaster!).GetCharacterListLargeSprite();
        (asKnownasName.Value, fullName.Value) = (character.CharacterMaster!.asKnownAs, character.ProfileMaster?.FullName ?? "");
        // A learned skill that isn't active gets a second line that says so.
        skillDescription.Value = learned.active ? learned.SkillMaster!.description
            : $"{learned.SkillMaster!.description}\n{Localize.I.Get("LessonStillRests")}";
        if (removed != null) beforeSkillTitle.SetSkill(removed);
        else beforeSkillTitle.SetUnowned(SkillTitleWithUnowned.UnownedStatus.Unacquired);
        afterSkillTitle.SetSkill(learned);
        List<Skill> all = [.. character.AvailableSkills.StrongestFirst(), .. character.InbornSkills.WorriesLast(), .. character.SkillsByTrust];
        // The new skill has no fixed place in the sorted list, so its id is passed to tell it
        // apart.
        slots.Set(all, 0, 0, added: learned.skillId);
        skillGrade.Set(before.AvailableSkills.GetSkillGrade(), character.AvailableSkills.GetSkillGrade());
        evaluation.SetParameter(before, character);
        After(0, () => Celebrate(character, removed?.SkillMaster, learned.SkillMaster!));
    }

    static void Celebrate(Character character, Model.Master.Skill? previous, Model.Master.Skill learned)
    {
        var card = character.CharacterMaster!;
        // The order matters: a skill that passes both the first test and the gold test gets the
        // heaven dialog, and a heaven skill that neither of them catches still reaches the third.
        // The rarity limit applies only to RareSkill there, since && binds tighter than ||.
        if (learned.HeavenSkillWithoutSkySkill) HeavenSkillSelectionAcceptDialog.Open(new(card, previous, learned));
        else if (learned.GoldSkill) SkillLevelUpSelectionAcceptDialog.Open(new(card, previous, learned));
        else if (learned.HeavenSkill || learned.RareSkill && learned.rarity < (int)Model.Master.Skill.SkillRarity.Gold)
            RareSkillSelectionAcceptDialog.Open(new(character.CharacterProfileId, learned));
        else SkillSelectionAcceptDialog.Open();
    }
}
