/*
 * Checks how a background follows the time of day and how it fades, reading the colours and the
 * lamp switch from the shown layers. xUnit builds the class anew for each case, so each one starts
 * with a fresh host and place. Time and fades are set on the place, and frames pass only when the
 * host steps.
 */
using SkiaSharp;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Dirarorev;

public class TimeslotTests
{
    readonly TestHost host = new();
    readonly DirarorevBgTimeslot place;

    public TimeslotTests() => place = host.Show("""
        <Object component="DirarorevBgTimeslot">
          <Shape name="EffectSky" /><Shape name="EffectBackground" /><Shape name="EffectNightLight" />
        </Object>
        """).Get<DirarorevBgTimeslot>()!;

    Visual Layer(string name) => place.Object.Find(name)!.Get<Visual>()!;

    [Theory]
    [InlineData(0, 255, 255, 255, false)]
    [InlineData(0.25f, 242, 223, 210, false)]
    [InlineData(0.48f, 208, 137, 90, false)]
    [InlineData(0.49f, 206, 133, 84, true)]
    [InlineData(0.75f, 140, 102, 102, true)]
    [InlineData(1, 77, 77, 128, true)]
    public void Layers_take_the_colour_of_the_time_and_lamps_burn_from_sunset(float time, byte red, byte green, byte blue, bool lit)
    {
        place.TimeValue = time;
        var colour = Layer("EffectSky").Colour;
        // Each colour channel may be off by one, but the lamp must match exactly. Its switch lies
        // between 0.48 and 0.49.
        Assert.Equal((red, green, blue, lit), (colour.Red, colour.Green, colour.Blue, Layer("EffectNightLight").Enabled), (a, b) =>
            Math.Abs(a.Item1 - b.Item1) <= 1 && Math.Abs(a.Item2 - b.Item2) <= 1 && Math.Abs(a.Item3 - b.Item3) <= 1 && a.Item4 == b.Item4);
    }

    [Fact]
    public void A_place_fades_in_over_twenty_frames_to_nearly_its_colours_and_out_again()
    {
        place.SetTimeSlot(BackgroundTimeSlot.Daylight);
        place.FadeIn(0.05f);
        Assert.Equal(SKColor.Empty, Layer("EffectSky").Colour);
        host.Step(19);
        // Nineteen steps of 0.05 make 0.95, and 0.95 of the daylight red 242 is about 230.
        Assert.InRange(Layer("EffectSky").Colour.Red, 228, 231);
        host.Step(10);
        Assert.InRange(Layer("EffectSky").Colour.Red, 241, 243);
        Assert.Equal(255, Layer("EffectBackground").Colour.Alpha);
        place.FadeOut(0.05f);
        host.Step(30);
        // The fade-out ends a little above zero, even after ten frames more than 1 / 0.05 = 20.
        Assert.InRange(Layer("EffectBackground").Colour.Alpha, 17, 21);
    }
}
