using System.Numerics;

namespace Quorvin.Dirarorev;

/// What many commands do.
public static class CommandCommon
{
    public enum TargetType { Image, Text, TextOutline, Camera, RawImage }

    /// Colours one component of an object at once.
    public static void SetColorAfterAll(SceneObject thing, string color, TargetType type)
    {
        if (color.Length < 8)
        {
            CoreDebug.LogError($"[SetColorAfterAll] {thing.Name}, color length < 8!!");
            return;
        }
        var colour = DramaColour.Parse(color);
        if (type == TargetType.Camera)
        {
            if (thing.Get<Camera>() is { } camera) camera.Clear = colour;
        }
        else if (type == TargetType.TextOutline)
        {
            if (thing.Get<Text>() is { Outline: { } outline } text) text.Outline = outline with { Colour = colour };
        }
        else if ((type == TargetType.Text ? thing.Get<Text>() : PictureOn(thing)) is { } visual) visual.Colour = colour;
    }

    /// What an object shows, unless that is a text.
    public static Visual? PictureOn(SceneObject thing) => thing.Components.OfType<Visual>().FirstOrDefault(visual => visual is not Text);

    /// What has an anchor keeps to the upper or lower edge of a screen that is higher than the stage.
    public static Vector2 ToEdge(SceneObject thing, Arguments arguments)
    {
        float beyond = ((DirarorevManager.I?.MainScene?.Canvas.Rect.Height ?? 0) - (thing.InParents<Canvas>()?.Rect.Height ?? 0)) / 2;
        return new(0, arguments.Int("anchor", -1) switch { 1 => beyond, 0 => -beyond, _ => 0 });
    }

    /// Looks among the resources, then among the data that others have registered for this drama.
    public static T? Load<T>(string file, Func<ExternalData, T?> external, string command, string kind) where T : class
    {
        if (ResourceManager.I.LoadObject<T>(file) is { } found) return found;
        if (DirarorevManager.GetExternalData(file) is { } data && external(data) is { } given)
        {
            CoreDebug.Log($"[{command}] Can't find {kind} : {file}\n used ExternalData({file})");
            return given;
        }
        CoreDebug.LogError($"[{command}] Can NOT Find {kind} in Resources, nor ExternalData : {file}");
        return null;
    }

    public static Picture? LoadPicture(string file, string command) => Load(file, data => data.dataSprite, command, "Sprite");
}
