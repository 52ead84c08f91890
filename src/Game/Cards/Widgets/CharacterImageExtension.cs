using Quorvin.Card;
using Quorvin.Characters;

namespace Quorvin.GUI;

/// Provides the pictures of a card.
public static class CharacterImageExtension
{
    /// The whole picture of a card.
    /// <param name="uniform">The uniform of a rival's school.</param>
    public static Picture GetCharacterListLargeSprite(this Model.Master.Character character, Uniform? uniform = null) =>
        CardPictures.Of(character, uniform: uniform);

    /// The picture for a small card with marks on it.
    public static Picture GetCharacterListSprite(this Model.Master.Character character, Uniform? uniform = null) =>
        CardPictures.Of(character, view: character.Rarity < RarityEnum.SSR ? CardView.Card : CardView.Near, uniform: uniform);

    /// Her head in a small square.
    public static Picture GetCharacterListSquareSprite(this Model.Master.Character character, Uniform? uniform = null) =>
        CardPictures.Of(character, view: CardView.Head, uniform: uniform);

    /// Only the girl, facing the player, for tiles that are too small for more than her face.
    public static Picture GetFaceSprite(this Model.Master.Character character, Uniform? uniform = null)
    {
        if (character.IsMaterial()) return CardPictures.Of(character, CardPart.Girl, CardView.Head);
        var face = new Shot(PersonIds.Of(character.characterProfileId)) { Crop = "card", Pose = "rest" };
        return CharacterStudio.Game.Picture(uniform == null ? face with { Outfit = CardLook.Of(character).Girl?.Outfit }
            : face with { Outfit = Shot.PlayedIn, Uniform = uniform, Wear = "cap" });
    }

    /// Her small figure.
    public static Picture GetCharacterListSquareSdSprite(this Model.Master.Character character, Uniform? uniform = null)
    {
        if (character.IsMaterial()) return CardPictures.Of(character);
        var figure = new Shot(PersonIds.Of(character.characterProfileId), View.Small) { Uniform = uniform };
        return CharacterStudio.Game.Picture(figure with { Outfit = CardLook.Of(character, uniform).Girl?.Outfit });
    }

    /// Only the girl, in the size of the screen.
    public static Picture GetCharacterSprite(this Model.Master.Character character) => CardPictures.Of(character, CardPart.Girl, CardView.Wide);

    /// The place without the girl.
    public static Picture GetBackgroundSprite(this Model.Master.Character character) => CardPictures.Of(character, CardPart.Place, CardView.Wide);
}
