/*
 * Fills the rarity part of a card's details: Set takes everything from the given character and
 * decides which marks accompany the rarity plate.
 */
using Quorvin.Characters;

namespace Quorvin.Scene;

/// A card's rarity and awakenings. The highest rarity has its own digits on gold.
public sealed class RarityDetail : Component
{
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly SceneObject awakening = null!, canBeUR = null!, awakeningUr = null!;
    [Layout] readonly Text uniqueNumber = null!;

    public void Set(ICharacter character)
    {
        rarity.Rarity = character.Rarity;
        // Null up to SSR, or when the kit has no entry for the person. Null then hides awakeningUr
        // and leaves the number empty.
        int? number = character.Rarity > RarityEnum.SSR ? CharacterStudio.Game.Kit.Find(PersonIds.Of(character.CharacterProfileId))?.Number : null;
        canBeUR.Active = character.CharacterMaster is { CanBeUR: true, Rarity: < RarityEnum.UR };
        awakeningUr.Active = number != null;
        uniqueNumber.Value = $"{number}";
        awakening.Active = number == null && !canBeUR.Active && character.IsAwaked();
    }
}
