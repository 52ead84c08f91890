using SkiaSharp;

namespace Quorvin.SuccessCardGame;

/// The frame that all practice cards of one color and rarity share.
public sealed class SuccessCardFrame : Component
{
    [Layout] readonly Shape head = null!, strip = null!;
    [Layout] readonly Image mark = null!;
    [Layout] readonly RarityPlate plate = null!;

    public void Show(SKColor color, Picture? icon, RarityEnum rarity)
    {
        head.Fill = strip.Fill = color;
        mark.Picture = icon;
        plate.Rarity = rarity;
    }
}
