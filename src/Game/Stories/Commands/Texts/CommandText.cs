/*
 * Creates text objects, sets their look and shows the lines of the drama in them. "text" only
 * makes the object, "textConfig" gives it size and style, and "textSet" runs Say, which types the
 * line letter by letter with its voice or shows it at once. The speaker comes from
 * Manager.CurrentSpeaker, which "messageWindow" sets, so that command has to run before the line.
 * Say also writes the line to the backlog.
 */
namespace Quorvin.Dirarorev;

/// Creates texts on the stage, and shows lines in them.
public sealed class CommandText : DramaCommand
{
    protected override void Register()
    {
        AddLocking("text", arguments =>
        {
            if (CommonDef.FindBase(CommonDef.StageLayer.First) is not { } stage
                || ResourceManager.I.LoadObject<SceneObject>(CommonDef.TextPath) is not { } template) return;
            // The object gets its name from "name", while the other commands look it up by their
            // target.
            template.Copy(stage, arguments.Text("name")).Layer = CommonDef.LayerName;
        });
        Add("textConfig", Configure);
        Add("textSet", Say);
        Add("textClear", arguments =>
        {
            if (CommonDef.FindObject(arguments.Target) is { } target) Show(target, "");
        });
        AddLocking("textOff", arguments => CommonDef.FindObject(arguments.Target)?.Destroy());
        Add("ignoreTextSpeed", _ => Manager.IsMessageSpeedIgnored = true);
    }

    /// Resets everything that the arguments don't mention to its default.
    static void Configure(Arguments arguments)
    {
        if (CommonDef.FindObject(arguments.Target) is not { } target) return;
        target.Rect.Size = new(arguments.Float("w"), arguments.Float("h"));
        Pose.Place(target, arguments.Point, new(arguments.Float("sx", 1), arguments.Float("sy", 1)), new(0, 0, arguments.Float("rz")));
        if (target.Get<Text>() is not { } text) return;
        // The old style is needed only for its font, which stays if the name of the new style is
        // unknown.
        text.Style = StyleOf(arguments, text.Style);
        text.FontSize = arguments.Int("size", 40);
        text.LineSpacing = arguments.Float("lineSpacing", 1);
        text.Outline = OutlineOf(arguments);
        CommandCommon.SetColorAfterAll(target, arguments.Text("color", "ffffffff"), CommandCommon.TargetType.Text);
    }

    // The heavy weight of the game's font is used for bold. There is no italic.
    static TextStyle StyleOf(Arguments arguments, TextStyle before)
    {
        // Starts from the body style, not from the old one, so that "Normal" also undoes an
        // earlier bold.
        var style = TextStyle.Body;
        return arguments.Path("style", "Normal") switch
        {
            "Normal" or "Italic" => style,
            "Bold" or "BoldAndItalic" => style with { Font = "label" },
            _ => style with { Font = before.Font },
        };
    }

    /// <summary>
    /// Accepts two spellings of each argument, and the one with the capital L wins. The width is
    /// doubled, so 1.5 gives a line of 3, while 0 or less gives no outline.
    /// </summary>
    internal static Line? OutlineOf(Arguments arguments)
    {
        float width = arguments.Float(arguments.Has("outLine") ? "outLine" : "outline");
        string color = arguments.Text(arguments.Has("outLineColor") ? "outLineColor" : "outlineColor", "000000ff");
        return width > 0 ? new(width * 2, DramaColor.Parse(color)) : null;
    }

    static void Say(Arguments arguments, Program program)
    {
        string line = LineOf(arguments);
        var voice = SpokenLine.By(Manager.CurrentSpeaker, line);
        // The person found for the voice goes before the name in the window. With neither, as in
        // narration, null is passed.
        StageFigure.TurnTo(voice?.Person ?? (Manager.CurrentSpeaker == "" ? null : Manager.CurrentSpeaker));
        if (CommonDef.FindObject(arguments.Target) is { } target && target.Get<Text>() != null)
        {
            // During a skip the line appears whole, and its voice isn't started.
            if (arguments.Bool("typeWriter") && !program.isSkip)
            {
                target.GetOrAdd<TextController>().Prepare(line);
                Manager.Get<DramaVoices>()?.Say(voice);
            }
            else Show(target, line);
            // Lets TweenManager count the typing as movement, and finish it on a skip.
            target.GetOrAdd<TweenMonitor>();
        }
        // Stands outside the test of the target, so that the line reaches the backlog even if its
        // text object is missing.
        EnqueueLog(line, voice);
    }

    /// <summary>
    /// Takes the last raw argument along with the parsed text, so the command needs at least one
    /// argument.
    /// </summary>
    static string LineOf(Arguments arguments) =>
        TextFormater.FormatText(TextFormater.ExtractFromQuotation(arguments.Raw[^1], arguments.Text("text"), "text"));

    /// Shows the whole text at once.
    internal static void Show(SceneObject target, string line)
    {
        // The controller goes before the text is set, so that no typing is left to change the new
        // line.
        if (target.Get<TextController>() is { } typing) target.Remove(typing);
        if (target.Get<Text>() is { } text) (text.Value, text.Visible) = (line, -1);
    }

    static void EnqueueLog(string line, SpokenLine? voice)
    {
        string speaker = Manager.CurrentSpeaker;
        // A line without a speaker takes one entry. A spoken one takes two, first the name and
        // then the line, and only the second carries the voice.
        if (speaker == "") Manager.EnqueueRichLog("\n" + line, "#dda", 0);
        else
        {
            Manager.EnqueueRichLog("\n" + speaker, "#bcffdd", 0);
            Manager.EnqueueRichLog(line, "#fff", 2, voice);
        }
    }
}
