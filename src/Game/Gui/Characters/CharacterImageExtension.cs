/*
 * Chooses the picture for a card by its master data. Material cards get an icon from Thing; the
 * others are passed on to CardPictures or CharacterStudio. Icons, rarity plates and silhouettes
 * are kept in static dictionaries that nothing here empties, so their factories may depend only on
 * the key. Icons and silhouettes are painted by a callback for the width and height it is given,
 * while a plate is recorded from a layout.
 */
using System.Collections.Concurrent;
using System.Numerics;
using Quorvin.Card;
using Quorvin.Characters;
using Quorvin.Model;
using SkiaSharp;

namespace Quorvin.GUI;

/// Leads from a card to its pictures.
public static class CharacterImageExtension
{
    /// <summary>
    /// The coordinate space in which icons are placed, and the size their pictures report.
    /// </summary>
    static readonly Vector2 CardCrop = new(155, 196);
    static readonly ConcurrentDictionary<(string Name, RarityEnum Rarity), Picture> Things = [];
    static readonly ConcurrentDictionary<RarityEnum, Picture> Plates = [];
    static readonly ConcurrentDictionary<int, Picture> Silhouettes = [];

    /// All of a card's picture.
    public static Picture GetCharacterListLargeSprite(this Model.Master.Character character) => character.IsMaterial() ? Thing(character) : CardPictures.Of(character);

    /// Her head in a small square.
    public static Picture GetCharacterListSquareSprite(this Model.Master.Character character) =>
        character.IsMaterial() ? Thing(character) : CardPictures.Of(character, view: CardView.Head);

    /// The small figure.
    public static Picture GetCharacterListSquareSdSprite(this Model.Master.Character character) => character.IsMaterial() ? Thing(character)
        : CharacterStudio.Game.Picture(new(PersonIds.Of(character.characterProfileId), View.Small) { Outfit = CardLook.Of(character).Girl.Outfit });

    // A card that is no player shows a daruma or a ball, the larger the rarer it is.
    static Picture Thing(Model.Master.Character card)
    {
        // The first match wins, so a card for selling is a ball whatever its other fields say.
        // Rarities other than N and R give the golden one. The last case builds the name from the
        // element, in lower case regardless of the player's language.
        string name = card switch
        {
            { sellStuffCharacter: true } => card.Rarity switch { RarityEnum.N => "ball-bronze", RarityEnum.R => "ball-silver", _ => "ball-gold" },
            { IsProfileIdCrystalBearMax: true } => "cheer",
            { combineStuffCharacter: 4 } => "wish",
            { combineStuffCharacter: 2 or 3 } => "talent",
            _ => $"{card.Element}".ToLowerInvariant(),
        };
        // Rarity belongs to the key because it changes the size even where the name is the same.
        return Things.GetOrAdd((name, card.Rarity), static key =>
        {
            var thing = Picture.Parse($"ui/materials/{key.Name}");
            var place = SKRect.Create(CardCrop.X / 2, 80, 0, 0);
            // Grows the empty rectangle evenly around its center, by 42 plus 4 for each step of
            // rarity. A rarity value of 2 gives 50 to each side: a square of 100 from (27.5, 30)
            // to (127.5, 130).
            place.Inflate(42 + 4 * (int)key.Rarity, 42 + 4 * (int)key.Rarity);
            return new(key.Name, CardCrop, (width, height) => Pixels.Paint(width, height, canvas =>
            {
                // Only the width sets the scale. At a width of 310 it is 2, so an icon 100 wide is
                // prepared at 200, the size at which it is really drawn.
                float scale = width / CardCrop.X;
                canvas.Scale(scale);
                canvas.DrawImage(thing.Prepare(new(place.Width * scale)).Result, place, new SKSamplingOptions(SKFilterMode.Linear), null);
            }), late: true);
        });
    }

    public static Picture? GetElementSprite(this Model.Master.Character character) => ElementMark.PictureOf(character.Element);

    /// The plate with her rarity.
    public static Picture GetRaritySpriteLarge(this Model.Master.Character character) => GetRaritySpriteLarge(character.Rarity);

    /// <summary>
    /// GetOrAdd can run the factory twice if two threads ask at once, but keeps only one result.
    /// </summary>
    public static Picture GetRaritySpriteLarge(RarityEnum rarity) => Plates.GetOrAdd(rarity, static rarity =>
    {
        var plate = Layouts.Get("Common/RarityPlate").Copy<RarityPlate>();
        plate.Rarity = rarity;
        // The copy exists only during this call and no frame will lay it out, so it must be
        // arranged after the rarity is set and before it is recorded.
        World.Current.Arranger.Rebuild(plate.Object);
        // The copy is destroyed even if recording fails; otherwise it would stay behind.
        try { return Renderer.Record(plate.Object); }
        finally { plate.Object.Destroy(); }
    });

    /// Who it is can only be guessed.
    public static Picture GetSilhouetteSprite(this Model.Master.Character character) => Silhouettes.GetOrAdd(character.characterProfileId, static profile =>
    {
        // Drawn from the profile alone, so all cards of one girl share a silhouette, whatever
        // their outfits.
        var girl = CharacterStudio.Game.Picture(new(PersonIds.Of(profile)) { Pose = "rest" });
        return new($"silhouette {profile}", girl.Size, (width, height) => Pixels.Paint(width, height, canvas =>
        {
            // SrcIn keeps the transparency of the drawing and replaces its colours with navy, so
            // only the outline remains.
            using var navy = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Theme.Colour("ink.navy"), SKBlendMode.SrcIn) };
            canvas.DrawImage(girl.Prepare(new(width, height)).Result, new SKRect(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear), navy);
        }), late: true);
    });

    /// The girl of a card alone, as large as the screen.
    public static Picture GetCharacterSprite(this Model.Master.Character character) => CardPictures.Of(character, CardPart.Girl, CardView.Wide);

    /// Her place without her.
    public static Picture GetBackgroundSprite(this Model.Master.Character character) => CardPictures.Of(character, CardPart.Place, CardView.Wide);
}
