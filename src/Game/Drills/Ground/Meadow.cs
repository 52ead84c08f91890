using SkiaSharp;

namespace Quorvin.Scene.Drill;

/// The practice grounds from above, in winter under snow.
public sealed class Meadow : Component
{
    [Layout] readonly Shape above = null!, below = null!;
    [Layout] readonly Image picture = null!, beyond = null!;

    protected override void OnCreated()
    {
        picture.Picture = beyond.Picture = Picture.Parse($"ui/backgrounds/{TownMap.TownPictures.Of("practice-grounds")}");
        if (TownMap.TownPictures.IsWinter) above.Fill = below.Fill = SKColors.White;
    }
}
