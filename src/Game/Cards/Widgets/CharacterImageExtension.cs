using Quorvin.Card;
using Quorvin.Characters;

namespace Quorvin.GUI;

/// Leads from a card to its pictures.
public static class CharacterImageExtension
{
    /// All of a card's picture.
    /// <param name="uniform">Of a rival's school.</param>
    public static Picture GetCharacterListLargeSprite(this Model.Master.Character character, Uniform? uniform = null) =>
        CardPictures.Of(character, uniform: uniform);

    /// The same for a small card with marks on it.
    public static Picture GetCharacterListSprite(this Model.Master.Character character, Uniform? uniform = null) =>
        CardPictures.Of(character, view: character.Rarity < RarityEnum.SSR ? CardView.Card : CardView.Near, uniform: uniform);

    /// Her head in a small square.
    public static Picture GetCharacterListSquareSprite(this Model.Master.Character character, Uniform? uniform = null) =>
        CardPictures.Of(character, view: CardView.Head, uniform: uniform);

    /// She alone, looking at the player, so that a small tile has room for her face.
    public static Picture GetFaceSprite(this Model.Master.Character character, Uniform? uniform = null)
    {
        if (character.IsMaterial()) return CardPictures.Of(character, CardPart.Girl, CardView.Head);
        var face = new Shot(PersonIds.Of(character.characterProfileId)) { Crop = "card", Pose = "rest" };
        return CharacterStudio.Game.Picture(uniform == null ? face with { Outfit = CardLook.Of(character).Girl?.Outfit }
            : face with { Outfit = Shot.PlayedIn, Uniform = uniform, Wear = "cap" });
    }

    /// The small figure.
    public static Picture GetCharacterListSquareSdSprite(this Model.Master.Character character, Uniform? uniform = null)
    {
        if (character.IsMaterial()) return CardPictures.Of(character);
        var figure = new Shot(PersonIds.Of(character.characterProfileId), View.Small) { Uniform = uniform };
        return CharacterStudio.Game.Picture(figure with { Outfit = CardLook.Of(character, uniform).Girl?.Outfit });
    }

    /// The girl of a card alone, as large as the screen.
    public static Picture GetCharacterSprite(this Model.Master.Character character) => CardPictures.Of(character, CardPart.Girl, CardView.Wide);

    /// Her place without her.
    public static Picture GetBackgroundSprite(this Model.Master.Character character) => CardPictures.Of(character, CardPart.Place, CardView.Wide);
}
