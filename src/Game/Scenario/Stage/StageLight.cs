using SkiaSharp;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Dirarorev;

/// The light of the place on the people who stand in it.
static class StageLight
{
    static readonly PerWorld<SKColor> now = new(() => SKColors.White);

    public static SKColor Now { get => now.Value; set => now.Value = value; }

    public static SKColor Of(BackgroundTimeSlot time) => time switch
    {
        BackgroundTimeSlot.Sunset => new(255, 234, 218),
        BackgroundTimeSlot.Night => new(206, 212, 240),
        _ => SKColors.White,
    };
}
