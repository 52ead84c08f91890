/*
 * Switches between two panels, the recommendation letter and the skill change, by the girl's
 * isHallOfFame flag. The owner sets TargetCharacterId and then calls ReloadView, which passes the
 * girl to the visible panel. After an induction the letter calls back into ReloadOnInducted, which
 * runs the same path again, so the panels swap once her flag is set.
 */
namespace Quorvin.Scene;

/// Recommends her for the hall of fame or, when she is in it, teaches her one of its skills.
public sealed class HallOfFameView : Component
{
    [Layout] readonly HallOfFameRecommendationLetter recommendationLetter = null!;
    [Layout] readonly HallOfFameSkillChange skillChange = null!;
    [Layout] readonly CardFace characterIcon = null!;
    [Layout] readonly Text knownName = null!, characterName = null!;
    [Layout] readonly Button characterButton = null!;

    public ulong TargetCharacterId { get; set; }

    /// <summary>
    /// Looked up on each read, so a reload works with the girl that Player holds at that moment.
    /// </summary>
    Character? TargetCharacter => Player.Character.GetCharacterById(TargetCharacterId);

    protected override void OnCreated()
    {
        recommendationLetter.OnInducted = ReloadOnInducted;
        characterButton.OnLongPress(() => CharacterTrainingScene.CurrentInstance?.ShowCharacterDetailDialog());
    }

    public void ReloadView()
    {
        if (TargetCharacter is not { } girl) return;
        characterIcon.Show(girl, girl.isHallOfFame);
        (knownName.Value, characterName.Value) = (girl.CharacterMaster?.asKnownAs ?? "", girl.ProfileMaster?.FullName ?? "");
        (skillChange.Object.Active, recommendationLetter.Object.Active) = (girl.isHallOfFame, !girl.isHallOfFame);
        if (girl.isHallOfFame) skillChange.Reload(girl);
        else recommendationLetter.Reload(girl);
    }

    void ReloadOnInducted()
    {
        ReloadView();
        CharacterTrainingScene.CurrentInstance?.UpdateCharacterContext();
    }
}
