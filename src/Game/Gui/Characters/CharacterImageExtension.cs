using System.Collections.Concurrent;
using System.Numerics;
using Quorvin.Characters;
using Quorvin.Model;
using SkiaSharp;

namespace Quorvin.GUI;

/// The pictures of a card, as large as the screen.
public static class CharacterImageExtension
{
    static readonly SKRect Whole = new(0, 0, 1700, 1000);
    static readonly Vector2 CardCrop = new(155, 196);
    static readonly ConcurrentDictionary<(string Name, RarityEnum Rarity), Picture> Things = [];

    /// Her on a card of a list.
    public static Picture GetCharacterListLargeSprite(this Model.Master.Character character) => Person(character, new("") { Crop = "card", Pose = "rest" });

    /// Her face in a small square.
    public static Picture GetCharacterListSquareSprite(this Model.Master.Character character) => GetCharacterListLargeSprite(character);

    /// The small figure.
    public static Picture GetCharacterListSquareSdSprite(this Model.Master.Character character) => Person(character, new("", View.Small));

    static Picture Person(Model.Master.Character character, Shot shot) =>
        character.IsMaterial() ? Thing(character) : CharacterStudio.Game.Picture(shot with { Person = PersonIds.Of(character.characterProfileId) });

    // A card that is no player shows a daruma or a ball, the larger the rarer it is.
    static Picture Thing(Model.Master.Character card)
    {
        string name = card switch
        {
            { sellStuffCharacter: true } => card.Rarity switch { RarityEnum.N => "ball-bronze", RarityEnum.R => "ball-silver", _ => "ball-gold" },
            { IsProfileIdCrystalBearMax: true } => "cheer",
            { combineStuffCharacter: 4 } => "wish",
            { combineStuffCharacter: 2 or 3 } => "talent",
            _ => $"{card.Element}".ToLowerInvariant(),
        };
        return Things.GetOrAdd((name, card.Rarity), static key =>
        {
            var thing = Picture.Parse($"ui/materials/{key.Name}");
            var place = SKRect.Create(CardCrop.X / 2, 80, 0, 0);
            place.Inflate(42 + 4 * (int)key.Rarity, 42 + 4 * (int)key.Rarity);
            return new(key.Name, CardCrop, (width, height) => Pixels.Paint(width, height, canvas =>
            {
                float scale = width / CardCrop.X;
                canvas.Scale(scale);
                canvas.DrawImage(thing.Prepare(new(place.Width * scale)).Result, place, new SKSamplingOptions(SKFilterMode.Linear), null);
            }), late: true);
        });
    }

    public static Picture? GetElementSprite(this Model.Master.Character character) => ElementMark.PictureOf(character.Element);

    /// The girl alone.
    public static Picture GetCharacterSprite(this Model.Master.Character character) =>
        CharacterStudio.Game.Picture(new(PersonIds.Of((int)character.characterProfileId)) { Crop = "picture" });

    /// The colours and the pattern of her rarity.
    public static Picture GetBackgroundSprite(this Model.Master.Character character)
    {
        string rarity = $"{(RarityEnum)character.rarity}";
        var pattern = Picture.Find($"ui/parts/card-{rarity.ToLowerInvariant()}");
        return new($"card {rarity}", new(Whole.Width, Whole.Height), (width, height) => Pixels.Paint(width, height, canvas =>
        {
            canvas.Scale(width / Whole.Width, height / Whole.Height);
            using var paint = new SKPaint();
            Fill.Parse($"rarity.{rarity}.window").Prepare(paint, Whole, 1);
            canvas.DrawRect(Whole, paint);
            // Cards stand upright: of their pattern only the middle is seen.
            if (pattern?.Prepare(new(width, width * pattern.Size.Y / pattern.Size.X)).Result is { } lines)
                canvas.DrawImage(lines, SKRect.Create(0, (Whole.Height - Whole.Width * lines.Height / lines.Width) / 2, Whole.Width, Whole.Width * lines.Height / lines.Width), new SKSamplingOptions(SKFilterMode.Linear), null);
        }), late: true);
    }
}
