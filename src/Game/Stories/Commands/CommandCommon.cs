using System.Numerics;

namespace Quorvin.Dirarorev;

/// Code that many commands share.
public static class CommandCommon
{
    public enum TargetType { Image, Text, TextOutline, Camera, RawImage }

    /// Sets the color of a component without a fade.
    public static void SetColorAfterAll(SceneObject thing, string color, TargetType type)
    {
        if (color.Length < 8)
        {
            CoreDebug.LogError($"[SetColorAfterAll] {thing.Name}, color length < 8!!");
            return;
        }
        var parsed = DramaColor.Parse(color);
        if (type == TargetType.Camera)
        {
            if (thing.Get<Camera>() is { } camera) camera.Clear = parsed;
        }
        else if (type == TargetType.TextOutline)
        {
            if (thing.Get<Text>() is { Outline: { } outline } text) text.Outline = outline with { Color = parsed };
        }
        else if ((type == TargetType.Text ? thing.Get<Text>() : PictureOn(thing)) is { } visual) visual.Color = parsed;
    }

    /// The picture of an object; null for texts.
    public static Visual? PictureOn(SceneObject thing) => thing.Components.OfType<Visual>().FirstOrDefault(visual => visual is not Text);

    /// Anchored objects keep their distance to the upper or lower edge when the screen is taller than the stage.
    public static Vector2 ToEdge(SceneObject thing, Arguments arguments)
    {
        float beyond = ((DirarorevManager.I?.MainScene?.Canvas.Rect.Height ?? 0) - (thing.InParents<Canvas>()?.Rect.Height ?? 0)) / 2;
        return new(0, arguments.Int("anchor", -1) switch { 1 => beyond, 0 => -beyond, _ => 0 });
    }

    public static T? Load<T>(string file, string command) where T : class
    {
        var found = ResourceManager.I.LoadObject<T>(file);
        if (found == null) CoreDebug.LogError($"[{command}] There is no {typeof(T).Name} {file}");
        return found;
    }
}
