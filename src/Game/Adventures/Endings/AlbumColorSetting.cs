using SkiaSharp;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// The cover colors of the books in the album.
static class AlbumColorSetting
{
    static readonly string[] BookColorsByRarity = ["sky.500", "accent.500", "danger.fill"];

    public static SKColor UnclearedBookColor => Theme.Color("#A3AEC2");

    public static SKColor GetClearedBookColor(int rarity) => Theme.Color(BookColorsByRarity[Math.Clamp(rarity, 0, BookColorsByRarity.Length - 1)]);
}
