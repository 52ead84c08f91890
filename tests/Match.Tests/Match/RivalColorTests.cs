/*
 * Checks which red stands for the rivals when they wear a given uniform. RivalColor.Worn is shared
 * static state, so each test sets it before it asks for a color.
 */
namespace Quorvin.Match;

public sealed class RivalColorTests
{
    /// Blue and violet would be mistaken for ours.
    [Theory]
    [InlineData(null, 345, 360)]
    [InlineData("crimson", 345, 360)]
    [InlineData("forest", 140, 165)]
    [InlineData("shiomi", 165, 180)]
    [InlineData("sunset", 15, 35)]
    [InlineData("magnolia", 300, 330)]
    [InlineData("violet", 345, 360)]
    [InlineData("brook", 345, 360)]
    public void A_rival_has_the_color_of_her_uniform_where_it_cannot_be_taken_for_ours(string? palette, float from, float to)
    {
        _ = new TestHost();
        RivalColor.Worn = palette == null ? null : new(palette, "sun");
        // This red has a hue of about 351 degrees. The rows from 345 to 360 therefore accept it as
        // it is, while the others ask for a shift towards the uniform.
        RivalColor.Of(Theme.Color("#D0324A")).ToHsl(out float hue, out _, out _);
        Assert.InRange(hue, from, to);
        // A blue that is passed in must come back unchanged, whatever she wears.
        Assert.Equal(Theme.Color("#1F74CE"), RivalColor.Of(Theme.Color("#1F74CE")));
    }

    /// Otherwise she would be hard to see in front of it.
    [Theory]
    [InlineData("crimson", true)]
    [InlineData("brook", false)]
    public void Behind_a_girl_in_red_the_red_is_darker(string palette, bool isDarker)
    {
        var host = new TestHost();
        RivalColor.Worn = new(palette, "sun");
        var half = host.Show("""<Shape name="half" component="RivalColor" isBehindHer="true" fill="#E5566A" />""").Get<Shape>()!;
        // The fill is read after a step, once the component has had a frame to change it.
        host.Step();
        Assert.Equal(isDarker, half.Fill!.First.Red < Theme.Color("#E5566A").Red);
    }
}
