/*
 * Fills the status page with positions, potentials, the experience still missing and the
 * awakenings. Set writes every part anew for the given card, and either the awakening panel or the
 * notice in its place is visible.
 */
namespace Quorvin.Scene;

/// A member's positions, her hidden talents, and her remaining awakenings.
public sealed class CharacterDetailStatus : Component, ICharacterDetailComponent
{
    [Layout] readonly DefenseSuitabilityDetail defenseSuitability = null!;
    [Layout] readonly PotentialEstimated potentials = null!;
    [Layout] readonly AwakeningSituation awakeningSituation = null!;
    [Layout] readonly SceneObject awakeningDisabled = null!;
    [Layout] readonly Text expText = null!, excessText = null!;

    public void Set(ICharacter character)
    {
        defenseSuitability.Set(character);
        potentials.Init(character);
        // The text shows what is still missing, not what was earned: a next level at 12,500 in
        // total with 11,300 earned gives 1,200. The highest level is handled first, as there is no
        // next one to ask for.
        expText.Value = character.IsMaxLevel() ? Localize.I.Get("LevelMax")
            : Localize.I.Format("ExpFormat", $"{character.GetTotalExpLevelAt(character.Level + 1) - character.Exp:N0}");
        excessText.Value = character.Excesses.Show();
        // A UR card, one already awakened or one with awakenings left gets the panel. Materials
        // and cards without a master get the notice.
        bool awakens = character.CharacterMaster?.IsMaterial() == false
            && (character.Rarity == RarityEnum.UR || character.IsAwaked() || Master.Awakening.GetRemainingAwakeningNum(character.CharacterId) > 0);
        (awakeningSituation.Object.Active, awakeningDisabled.Active) = (awakens, !awakens);
        if (awakens) awakeningSituation.SetCharacterId(character.CharacterId);
    }
}
