/*
 * Builds pictures from a template on the first layer through Make, which masks use as well. A
 * "sprite" is made, shifted, given its picture and color, and then hidden until "spriteShow",
 * while "spriteEmpty" loads no picture and isn't hidden here. "texChange" swaps the picture of an
 * existing object after the same check of the path.
 */
namespace Quorvin.Dirarorev;

/// Creates pictures and plain rectangles on the stage.
public sealed class CommandSprite : DramaCommand
{
    bool visible;       // kept between commands

    protected override void Register()
    {
        AddLocking("sprite", arguments =>
        {
            // Checked before Make, so that a bad path leaves no empty object on the stage.
            if (!Accepts(arguments)) return;
            var sprite = Make(CommonDef.SpritePath, arguments);
            if (sprite == null) return;
            // Adds to the position that Make has set, so it has to come after it.
            sprite.Rect.Position += CommandCommon.ToEdge(sprite, arguments);
            sprite.Get<Image>()!.Picture = CommandCommon.Load<Picture>(arguments.Path("file"), nameof(CommandSprite));
            Color(sprite, arguments);
            sprite.Active = false;
        });
        AddLocking("spriteEmpty", arguments =>
        {
            if (Make(CommonDef.SpritePath, arguments) is { } sprite) Color(sprite, arguments);
        });
        AddLocking("spriteOff", RemoveFirst);
        Add("spriteShow", arguments =>
        {
            // A command without a switch repeats the value of the last "spriteShow". The value is
            // kept even if no object is found.
            visible = arguments.Switch ?? visible;
            if (arguments.Target != "" && CommonDef.FindObject(arguments.Target) is { } sprite) sprite.Active = visible;
        });
        Add("texChange", arguments =>
        {
            if (Accepts(arguments) && CommonDef.FindObject(arguments.Target)?.Get<Image>() is { } image)
                image.Picture = CommandCommon.Load<Picture>(arguments.Path("file"), nameof(CommandSprite));
        });
    }

    static bool Accepts(Arguments arguments)
    {
        string file = arguments.Path("file");
        if (CommonDef.ValidateResourcePath(file)) return true;
        CoreDebug.LogError($"[CommandSprite] invalid resource path : {file}");
        return false;
    }

    static void Color(SceneObject sprite, Arguments arguments) =>
        CommandCommon.SetColorAfterAll(sprite, arguments.Text("color", "ffffffff"), CommandCommon.TargetType.Image);

    /// Copies a template to the stage, with the position and name from the arguments. Null without the template.
    internal static SceneObject? Make(string template, Arguments arguments)
    {
        // Both are checked before the copy is made, so a null result means that the stage is
        // unchanged.
        if (CommonDef.FindBase(CommonDef.StageLayer.First) is not { } stage
            || ResourceManager.I.LoadObject<SceneObject>(template) is not { } known) return null;
        var copy = known.Copy(stage, arguments.Target);
        copy.Layer = CommonDef.LayerName;
        copy.Rect.Size = new(arguments.Float("w"), arguments.Float("h"));
        // A flip of 1 becomes a turn of 180 degrees around the vertical axis, which mirrors the
        // picture. A missing scale counts as 1, not as 0.
        Pose.Place(copy, arguments.Point, new(arguments.Float("sx", 1), arguments.Float("sy", 1)),
            new(0, arguments.Float("flip") * 180, arguments.Float("rz")));
        return copy;
    }

    /// Only the first argument can be the target.
    internal static void RemoveFirst(Arguments arguments)
    {
        const string key = "target=";
        // Reads the raw argument instead of the parsed target: "target=sky" in first place removes
        // "sky". If another argument comes first, or there is none, nothing is removed.
        if (arguments.Raw is [var first, ..] && first.StartsWith(key)) CommonDef.FindObject(TextFormater.FormatPath(first.Replace(key, "")))?.Destroy();
    }
}
