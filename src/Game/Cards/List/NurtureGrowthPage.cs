/*
 * Shows the awakenings of a member as stars, and her skills and talents on plates that the layout
 * provides. Show fills everything and remembers the member, whom the two buttons use for their
 * dialogs.
 */
namespace Quorvin.Scene;

/// What a member has gained in training: awakenings, skills and talents.
public sealed class NurtureGrowthPage : Component
{
    [Layout] readonly Marks awakeningStars = null!;
    [Layout] readonly Text disableAwakeningText = null!;
    [Layout] readonly RankMark skillGrade = null!;
    [Layout] readonly SceneObject skills = null!, talents = null!, noTalents = null!;
    [Layout] readonly Button learnableSkillsButton = null!, skillInfoButton = null!;

    /// <summary>
    /// Read when a button is pressed, not when the handlers are set, so Show must have run before.
    /// </summary>
    Character? model;

    protected override void OnCreated()
    {
        // Today's lessons may not be loaded yet.
        learnableSkillsButton.OnOneClick(() => CharacterTrainingScene.RequestBeforeChangeScene(() => LearnSkillListDialog.Open(
            new(model!, IsOwnCharacter: true, [.. Player.CharacterSkillAcquisitionList.Data?.skillExchanges.Select(offer => offer.skillId) ?? []]))));
        skillInfoButton.OnOneClick(() => SkillListDialog.Open(new(model!.InbornSkills.WorriesLast())));
    }

    public void Show(Character character)
    {
        model = character;
        SetAwakeningSituation(character);
        skillGrade.Rank = character.AvailableSkills.GetSkillRank();
        Fill(skills, character.AvailableSkills, character.SkillSlots);
        var inborn = character.InbornSkills.WorriesLast();
        // Talents get as many slots as there are talents, so no empty plate appears among them,
        // unlike the skills above.
        Fill(talents, inborn, inborn.Count);
        noTalents.Active = inborn.Count == 0;
        skillInfoButton.Interactable = inborn.Count > 0;
    }

    void SetAwakeningSituation(Character character)
    {
        var table = Master.Awakening;
        int limit = table.GetLimitAwakeningNum(character.characterId);
        // The stars stay when nothing remains to be gained: with a limit of 5, 0 remaining and an
        // awakened card they are shown. With a limit of 0 the text always takes their place.
        bool canOrDid = limit > 0 && (table.GetRemainingAwakeningNum(character.characterId) > 0 || character.Rarity > RarityEnum.SSR || character.IsAwaked());
        (awakeningStars.Object.Active, disableAwakeningText.Object.Active) = (canOrDid, !canOrDid);
        (awakeningStars.Count, awakeningStars.Value) = (limit, table.GetCurrentAwakeningNum(character.characterId));
    }

    /// Fills the plates with the skills; the remaining slots are shown empty.
    static void Fill(SceneObject plates, List<Skill> held, int slots)
    {
        // With 3 skills, 5 slots and 8 plates, the first 3 are filled, 2 are empty and 3 are
        // hidden. Skills beyond the last plate or slot are not seen.
        foreach (var (i, plate) in plates.Children.Index())
        {
            plate.Active = i < slots;
            plate.Get<SkillSlot>()!.Show(held.ElementAtOrDefault(i));
        }
    }
}
