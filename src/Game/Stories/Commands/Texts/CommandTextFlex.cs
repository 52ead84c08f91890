/*
 * Creates, fills, places, shows and removes balloons on script commands. textFlex copies a
 * template into the Frame layer, sets it up and leaves it inactive; textFlexShow then activates it
 * and can fade it, play a sound and type its text. No balloon is remembered here: the later
 * commands look it up on the stage by arguments.Target and do nothing if it is missing, so
 * textFlex has to come first.
 */
namespace Quorvin.Dirarorev;

/// Speech balloons with tails.
public sealed class CommandTextFlex : DramaCommand
{
    public const string TextObjectName = "MainText";

    protected override void Register()
    {
        AddLocking("textFlex", Make);
        AddLocking("textFlexShow", Show);
        AddLocking("textFlexSet", arguments => SetText(arguments, TextOf(arguments)));
        AddLocking("textFlexClear", arguments => SetText(arguments, ""));
        AddLocking("textFlexPosition", arguments =>
        {
            if (Window(arguments) is not { } window) return;
            SetTail(window, arguments);
            window.SetPosition(arguments.Float("x"), arguments.Float("y"));
        });
        AddLocking("textFlexTail", arguments =>
        {
            if (Window(arguments) is { } window) SetTail(window, arguments);
        });
        AddLocking("textFlexOff", arguments => CommonDef.FindByRoot(arguments.Target)?.Destroy());
    }

    static string TextOf(Arguments arguments) => TextFormater.FormatText(arguments.Text("text"));

    static FlexTextWindowWithTail? Window(Arguments arguments) => CommonDef.FindByRoot(arguments.Target)?.Get<FlexTextWindowWithTail>();

    static void SetTail(FlexTextWindowWithTail window, Arguments arguments)
    {
        // The window's SetTail only switches a tail on, so without this reset the previous tail
        // would stay visible beside the new one.
        window.ResetTails();
        window.SetTail(arguments.Int("tail"));
    }

    static void Make(Arguments arguments)
    {
        int type = arguments.Int("type", -1);
        // A type adds three digits to the path, so 7 loads the template ending in "007"; without a
        // type, or with a negative one, the plain path is used.
        string path = CommonDef.TextFlexPath + (type < 0 ? "" : $"{type:d3}");
        if (ResourceManager.I.LoadObject<SceneObject>(path) is not { } template || CommonDef.FindBase(CommonDef.StageLayer.Frame) is not { } home) return;
        var copy = template.Copy(home, arguments.Target);
        copy.Rect.Position = arguments.Point;
        if (copy.Get<FlexTextWindowWithTail>() is { } window)
        {
            window.SetText(TextOf(arguments));
            window.SetFontSize(arguments.Int("size", 28));
            window.SetFontLineSpacing(arguments.Float("lineSpacing", 1));
            window.SetFontOutlineWithColor(CommandText.OutlineOf(arguments));
            window.SetFontColor(arguments.Text("color", "ffffffff"));
            window.SetAlignment(arguments.Text("alignment", "UpperLeft"));
            window.SetTail(arguments.Int("tail"));
        }
        // The balloon stays hidden until textFlexShow, so scripts can still change its text, place
        // or tail unseen.
        copy.Active = false;
    }

    static void SetText(Arguments arguments, string text)
    {
        if (Window(arguments) is not { } window) return;
        CommandText.Show(window.MainText.Object, text);
        window.SetText(text);
    }

    static void Show(Arguments arguments, Program program)
    {
        if (CommonDef.FindByRoot(arguments.Target) is not { } balloon) return;
        bool visible = arguments.Bool("visible");
        float duration = arguments.Float("duration");
        // This is also needed for hiding, since the balloon has to be active while it fades out.
        balloon.Active = true;
        if (duration != 0) Fade(balloon, visible, duration, program.isSkip);
        if (!Manager.SkipAllStatus) AudioManager.I.PlaySe((Sound)arguments.Int("seNo"));
        if (!visible || balloon.Get<FlexTextWindowWithTail>() is not { } window) return;
        // SetText gives both texts of the window the same value, so the invisible copy holds the
        // whole line, whatever the visible one shows at the moment.
        string line = window.FlexText.Value;
        // When the script is skipping, the line appears without typing. Otherwise the controller
        // is added on first use and reused for later lines.
        if (arguments.Bool("typeWriter"))
            if (program.isSkip) CommandText.Show(window.MainText.Object, line);
            else window.MainText.Object.GetOrAdd<TextController>().Prepare(line);
        Manager.EnqueueRichLog(line + "\n", "#fff", 0);
    }

    /// <summary>
    /// Sets the starting alpha at once and leaves the change over time to CommandColor. Showing
    /// goes from 0 to 255, hiding from 255 to 0.
    /// </summary>
    static void Fade(SceneObject balloon, bool visible, float duration, bool skip)
    {
        byte start = (byte)(visible ? 0 : 255);
        // The pictures are the grandchildren of the balloon. The main text is left out because its
        // color is set separately below.
        var parts = balloon.Children.Where(child => child.Name != TextObjectName).SelectMany(child => child.Children);
        foreach (var part in parts)
            if (part.Get<Visual>() is { } image) image.Color = image.Color.WithAlpha(start);
        if (balloon.Children.FirstOrDefault(child => child.Name == TextObjectName)?.Get<Text>() is not { } text) return;
        text.Color = text.Color.WithAlpha(start);
        CommandColor.FadeBalloon(balloon, text.Color.WithAlpha((byte)(255 - start)), duration, skip);
    }
}
