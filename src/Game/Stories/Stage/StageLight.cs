using Quorvin.Characters;
using SkiaSharp;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Dirarorev;

/// Applies the light of the place to the people in it.
static class StageLight
{
    const float Near = 7, Far = 14, Above = 4;
    static readonly SKColor Day = new(255, 255, 240, 170), Evening = new(255, 214, 150, 255), Moon = new(170, 205, 255, 190);
    static readonly PerWorld<BackgroundTimeSlot> TimeSlot = new(() => BackgroundTimeSlot.Unknown);

    // Indexed by number. A comes from the left and B from the right; C and D are the same, but stronger.
    static readonly Backlight?[] Backlights =
    [
        null, new(Day, Near, Above), new(Day, -Near, Above), new(Evening, Near, Above), new(Evening, -Near, Above), new(Moon, Near, Above),
        new(Moon, -Near, Above),
        new(Evening, Far, Above), new(Evening, -Far, Above), new(Moon, Far, Above), new(Moon, -Far, Above), new(Day, 0, Far),
    ];

    public static BackgroundTimeSlot Now { get => TimeSlot.Value; set => TimeSlot.Value = value; }

    public static Shot On(Shot shot, RimLightEffect effect, BackgroundTimeSlot time)
    {
        var (light, backlight) = (Of(time), Backlights.ElementAtOrDefault((int)effect));
        return shot.Light == light && shot.Backlight == backlight ? shot : shot with { Light = light, Backlight = backlight };
    }

    static SKColor Of(BackgroundTimeSlot time) => time switch
    {
        BackgroundTimeSlot.Sunset => new(255, 234, 218),
        BackgroundTimeSlot.Night => new(206, 212, 240),
        _ => SKColors.White,
    };
}
