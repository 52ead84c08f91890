using Quorvin.Card;
using Quorvin.Seasons;
using SkiaSharp;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Scene.Drill;

/// The practice grounds from above, at the current season and time of day.
public sealed class Meadow : Component
{
    [Layout] readonly Shape above = null!, below = null!;
    [Layout] readonly Image picture = null!, beyond = null!;

    /// The tint for the time of day, over the picture and over the meadow above and below it.
    [Layout] readonly List<Shape> lights = [];

    [Layout] readonly Fill sunset = null!, sunsetOnSnow = null!, night = null!;

    /// Lit windows and lamps, and the floodlight on the fields.
    [Layout] readonly SceneObject lamps = null!, floodlight = null!;

    protected override void OnCreated()
    {
        picture.Picture = beyond.Picture = PlacePictures.MapOf("practice-grounds");
        if (TimeOfYear.IsWinter) above.Fill = below.Fill = SKColors.White;
        Watch(() => CardPlace.Now, ShowLight);
    }

    void ShowLight(BackgroundTimeSlot time)
    {
        var light = time switch
        {
            BackgroundTimeSlot.Sunset => TimeOfYear.IsWinter ? sunsetOnSnow : sunset,
            BackgroundTimeSlot.Night => night,
            _ => null,
        };
        (lamps.Active, floodlight.Active) = (light != null, light == night);
        foreach (var part in lights)
        {
            part.Object.Active = light != null;
            part.Fill = light ?? part.Fill;
        }
    }
}
