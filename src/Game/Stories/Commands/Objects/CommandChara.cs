/*
 * Copies a figure template to the first layer, places it by depth, picks its body and face, colors
 * it and leaves it hidden until "charaShow". Bodies are children of the figure and faces are
 * children of the bodies, and Change picks one pair by name for both a new figure and
 * "charaChangeFaceBody". An existing figure keeps its color through such a change, because ColorOf
 * reads it first.
 */
using SkiaSharp;

namespace Quorvin.Dirarorev;

/// Puts people on the stage, invisible at first, and changes their bodies and faces.
public sealed class CommandChara : DramaCommand
{
    const int IdLength = 5;
    const string PathPrefix = "Episode/CharaPrefab/chara", DefaultId = "99999";

    bool visible;       // kept between commands

    protected override void Register()
    {
        AddLocking("chara", Enter);
        AddLocking("charaShow", arguments =>
        {
            // A command without a switch uses the value of the last "charaShow" again, even if
            // that was for another figure.
            visible = arguments.Switch ?? visible;
            if (CommonDef.FindByRoot(arguments.Target) is { } girl) girl.Active = visible;
        });
        AddLocking("charaChangeFaceBody", arguments =>
        {
            if (CommonDef.FindByRoot(arguments.Target) is not { } girl) return;
            // Has to be read before the change, because afterwards other parts are the visible
            // ones.
            var color = ColorOf(girl);
            Change(girl, arguments);
            // Hidden parts are included, so that they already have this color when a later command
            // shows them.
            foreach (var part in girl.AllInChildren<Visual>(inactive: true))
            {
                if (part.Object.Get<ColorController>() is { } fade) part.Object.Remove(fade);
                part.Color = color;
            }
        });
        AddLocking("charaOff", arguments => CommonDef.FindObject(arguments.Target)?.Destroy());
        AddLocking("charaChangeRimLight", SetLight);
    }

    static void Enter(Arguments arguments)
    {
        if (CommandCommon.Load<SceneObject>(PathPrefix + IdOf(arguments), nameof(CommandChara)) is not { } template) return;
        var girl = template.Copy(CommonDef.FindBase(CommonDef.StageLayer.First), arguments.Target);
        // The figure ends up hidden even if a step throws, for example at a bodyId that isn't a
        // number; the exception still reaches the caller.
        try
        {
            if (arguments.Has("x", "y", "flip", "rz", "sx", "sy"))
                Pose.Place(girl, arguments.Point, new(arguments.Float("sx", 1), arguments.Float("sy", 1)),
                    new(0, arguments.Float("flip") * 180, arguments.Float("rz")));
            // A larger scale counts as nearer. Taking the index of the first larger figure puts
            // the new one right behind it: a figure of scale 1 that joins 0.8, 1.2 and 1.5 lands
            // between 0.8 and 1.2.
            if (girl.Parent!.Children.FirstOrDefault(other => other.Get<StageFigure>() != null && other.Rect.Scale.Y > girl.Rect.Scale.Y) is { } nearer)
                girl.SiblingIndex = nearer.SiblingIndex;
            girl.Get<StageFigure>()?.Gaze = StageFigure.GazeFrom(arguments.Float("x"));
            Change(girl, arguments);
            foreach (var part in girl.AllInChildren<Visual>(inactive: true))
                CommandCommon.SetColorAfterAll(part.Object, arguments.Text("color", "ffffffff"), CommandCommon.TargetType.Image);
            SetLight(arguments);
        }
        finally { girl.Active = false; }
    }

    static string IdOf(Arguments arguments)
    {
        string id = arguments.Path("charaId");
        if (id == "")
        {
            CoreDebug.LogError("[CommandChara] charaId is null.");
            return DefaultId;
        }
        // A wrong length is only reported, and the id is used all the same.
        if (id.Length != IdLength) CoreDebug.LogError($"[CommandChara] charaId is not 5 digit.:\n{id}");
        return id;
    }

    static void Change(SceneObject girl, Arguments arguments)
    {
        string bodyId = arguments.Path("bodyId"), faceId = arguments.Path("faceId");
        // The number in a face's name is one less than that of its body: bodyId "02" and faceId
        // "05" give "body02" and "face105". A bodyId that isn't a number throws here, before any
        // part has changed.
        string body = "body" + bodyId, face = $"face{int.Parse(bodyId) - 1}{faceId}";
        girl.Get<StageFigure>()?.Take(bodyId, faceId, body, face);
        foreach (var child in girl.Children)
        {
            // If no child has the name of the body, all of them end up hidden.
            child.Active = child.Name == body;
            foreach (var part in child.Children) part.Active = child.Active && part.Name == face;
        }
    }

    // New parts get the color of the visible ones. While a figure is fading in, they get its final color.
    static SKColor ColorOf(SceneObject girl)
    {
        // Transparent is the answer for a hidden figure, so its new parts stay unseen until
        // something colors them.
        if (!girl.Active || girl.InChildren<Visual>() is not { } shown) return SKColor.Empty;
        return shown.Object.Get<ColorController>() is { IsRunning: true } fade ? fade.GetOriginalColor : shown.Color;
    }

    static void SetLight(Arguments arguments)
    {
        if (CommonDef.FindObject(arguments.Target)?.Get<StageFigure>() is not { } girl) return;
        var light = (CommonDef.RimLightEffect)arguments.Int("rimLight");
        // The cast lets any number through, so undefined ones are stopped here. Unknown is defined
        // and passes, but leaves the light as it is.
        if (!Enum.IsDefined(light)) throw new FormatException($"there is no rim light {light}");
        if (light != CommonDef.RimLightEffect.Unknown) girl.RimLight = light;
        // Haze needs both values; if one of them is 0, the old haze stays.
        if (arguments.Float("blur") is not 0 and var blur && arguments.Float("bloom") is not 0 and var bloom) girl.Haze = (blur, bloom);
    }
}
