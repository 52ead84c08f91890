using Quorvin.Model;

namespace Quorvin.GUI;

/// The pictures of a card.
public static class CharacterImageExtension
{
    public static Picture? GetCharacterSprite(this Model.Master.Character character) => GetCharacterSprite(character.imageId);
    public static Picture? GetCharacterSprite(int imageId) => ResourceManager.I.LoadObject<Picture>($"Card/{imageId:D7}/card_{imageId:D7}_full_SA_rgb");

    /// Rare cards are their own background.
    public static Picture? GetBackgroundSprite(this Model.Master.Character character) => character.rarity > (int)RarityEnum.SR
        ? character.GetCharacterSprite()
        : ResourceManager.I.LoadObject<Picture>($"Background/Card/card_bg_{character.rarity}_{character.backgroundImageId}");
}
