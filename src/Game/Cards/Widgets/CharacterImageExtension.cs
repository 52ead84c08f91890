using System.Collections.Concurrent;
using Quorvin.Card;
using Quorvin.Characters;
using SkiaSharp;

namespace Quorvin.GUI;

/// Leads from a card to its pictures.
public static class CharacterImageExtension
{
    static readonly ConcurrentDictionary<Enum, Picture> Plates = [];
    static readonly ConcurrentDictionary<int, Picture> Silhouettes = [];

    /// All of a card's picture.
    /// <param name="uniform">Of a rival's school.</param>
    public static Picture GetCharacterListLargeSprite(this Model.Master.Character character, Uniform? uniform = null) =>
        CardPictures.Of(character, uniform: uniform);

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

    public static Picture? GetElementSprite(this Model.Master.Character character) => ElementMark.PictureOf(character.Element);

    /// The plate with her rarity.
    public static Picture GetRaritySpriteLarge(this Model.Master.Character character) => GetRaritySpriteLarge(character.Rarity);

    public static Picture GetRaritySpriteLarge(RarityEnum rarity) =>
        Plates.GetOrAdd(rarity, _ => Take<RarityPlate>("UI/RarityPicture", plate => plate.Rarity = rarity));

    /// The letter for how well somebody plays a position.
    public static Picture GetSuitabilitySprite(int suitability) =>
        Plates.GetOrAdd((PositionSuitabilityEnum)suitability,
            _ => Take<SuitabilityMark>("UI/SuitabilityPicture", mark => mark.Suitability = (PositionSuitabilityEnum)suitability));

    static Picture Take<T>(string layout, Action<T> fill) where T : Component
    {
        var plate = Layouts.Get(layout).Copy();
        try
        {
            fill(plate.InChildren<T>()!);
            World.Current.Arranger.Rebuild(plate);
            return Renderer.Record(plate);
        }
        finally { plate.Destroy(); }
    }

    /// Who it is can only be guessed.
    public static Picture GetSilhouetteSprite(this Model.Master.Character character) => Silhouettes.GetOrAdd(character.characterProfileId, static profile =>
    {
        var girl = CharacterStudio.Game.Picture(new(PersonIds.Of(profile)) { Pose = "rest" });
        return new($"silhouette {profile}", girl.Size, (width, height) => Pixels.Paint(width, height, canvas =>
        {
            using var navy = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Theme.Colour("ink.navy"), SKBlendMode.SrcIn) };
            canvas.DrawImage(girl.Prepare(new(width, height)).Result, new SKRect(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear), navy);
        }), late: true);
    });

    /// The girl of a card alone, as large as the screen.
    public static Picture GetCharacterSprite(this Model.Master.Character character) => CardPictures.Of(character, CardPart.Girl, CardView.Wide);

    /// Her place without her.
    public static Picture GetBackgroundSprite(this Model.Master.Character character) => CardPictures.Of(character, CardPart.Place, CardView.Wide);
}
