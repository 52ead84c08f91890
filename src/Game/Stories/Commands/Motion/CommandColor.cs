/*
 * Registers three color commands that differ in how they pick their objects and colors. They end
 * in Fade, which gives each object its own ColorController and starts it; the controller then runs
 * by itself, or jumps to the end at once if the program is skipping. A target that isn't found is
 * passed over.
 */
using SkiaSharp;

namespace Quorvin.Dirarorev;

/// Fades the colors of single objects, of objects with parts, and of speech balloons.
public sealed class CommandColor : DramaCommand
{
    protected override void Register()
    {
        Add("color", (arguments, program) =>
        {
            string root = arguments.Text("rootName");
            var target = root == "" ? CommonDef.FindObject(arguments.Target) : CommonDef.FindObject(arguments.Target, CommonDef.FindObject(root));
            if (target != null) Fade(target, ColorOf(arguments), arguments.Duration, program.isSkip);
        });
        Add("prefabColor", (arguments, program) =>
        {
            if (CommonDef.FindObject(arguments.Target) is not { } target) return;
            // Covers children and grandchildren, each child before its own; neither the target
            // itself nor deeper levels are faded.
            foreach (var part in target.Children.SelectMany(child => child.Children.Prepend(child)))
                if (CommandCommon.PictureOn(part) != null || part.Get<Text>() != null) Fade(part, ColorOf(arguments), arguments.Duration, program.isSkip);
        });
        Add("textFlexColor", (arguments, program) =>
        {
            if (CommonDef.FindObject(arguments.Target) is { } window) FadeBalloon(window, ColorOf(arguments), arguments.Duration, program.isSkip);
        });
    }

    static SKColor ColorOf(Arguments arguments) => DramaColor.Parse(arguments.Text("color", "ffffffff"));

    /// Only the text changes its color. The parts of the frame just fade in or out.
    public static void FadeBalloon(SceneObject window, SKColor color, float seconds, bool skip)
    {
        // A text color with alpha 128 still gives the frame full alpha; only alpha 0 makes it
        // vanish.
        var frame = SKColors.White.WithAlpha(color.Alpha == 0 ? (byte)0 : (byte)255);
        foreach (var child in window.Children)
            if (child.Name == CommandTextFlex.TextObjectName) Fade(child, color, seconds, skip);
            else
                foreach (var part in child.Children) Fade(part, frame, seconds, skip);
    }

    static void Fade(SceneObject thing, SKColor color, float seconds, bool skip)
    {
        // An object that already has a controller reuses it, so a new fade replaces the running
        // one.
        thing.GetOrAdd<ColorController>().ParseExecute(color, seconds, skip);
        thing.GetOrAdd<TweenMonitor>();
    }
}
