/*
 * Holds the shared names and paths of dramas and finds objects on their stage. A layer is turned
 * into the name of its base object through a table, and that name is then searched from the
 * manager's root object. FindObject and FindBase log an error when nothing is found, while
 * FindByRoot stays silent, for callers that accept a missing object. All of them return null in
 * that case.
 */
namespace Quorvin.Dirarorev;

/// Names that the scripts, layouts and commands of dramas share.
public static class CommonDef
{
    /// The layers of the drama screen, from back to front.
    public enum StageLayer { Background, Effected, First, Half, Frame, Second, Max }
    public enum BackgroundTimeSlot { Unknown, Daylight, Sunset, Night }

    public enum RimLightEffect
    {
        Unknown, DaylightA, DaylightB, SunsetA, SunsetB, NightA, NightB, SunsetC, SunsetD, NightC, NightD, AlteredByOmni,
    }

    public const string
        MainCameraName = "MainCamera", EffectedCameraName = "EffectedCamera", UiCameraName = "UICamera",
        EventSystemName = "EventSystem", LayerName = "Dirarorev", EffectedLayerName = "AnimationBack", UILayerName = "UI",
        ImageEffectBlue = "Blue", ImageEffectGrayScale = "GrayScale", ImageEffectGreen = "Green", ImageEffectInvert = "Invert", ImageEffectRed = "Red",
        ImageEffectSepia = "Sepia", ImageEffectBlurBloom = "BlurBloom", ImageEffectSepiaBlurBloom = "SepiaBlurBloom",
        MessageWindowAsset = "MessageWindowAsset", MessageWindowBase = "MessageWindowBase",
        ResourcePathPrefixProper = "Episode/", ResourcePathPrefixForCard = "Card/",
        SpritePath = "Prefabs/Dirarorev/System/DirarorevSprite", MaskPath = "Prefabs/Dirarorev/System/DirarorevMask",
        TextPath = "Prefabs/Dirarorev/System/DirarorevText", TextFlexPath = "Prefabs/Dirarorev/System/FlexTextWindowWithTails",
        MessageWindowPath = "Prefabs/Dirarorev/System/DirarorevMessageWindow";

    /// <summary>
    /// The layer's number is the index, so the order and count must match StageLayer. Frame is 4,
    /// for example, and gives "Canvas2DFrame" and "DirarorevBaseObjectFrame". The empty pair at the
    /// end belongs to Max, which is no real layer.
    /// </summary>
    static readonly (string Canvas, string Base)[] Names =
    [
        ("CanvasBG", "DirarorevBaseObjectBG"),
        ("Canvas2DEffected", "DirarorevBaseObjectEffected"),
        ("Canvas2D", "DirarorevBaseObject"),
        ("Canvas2DHalf", "DirarorevBaseObjectHalf"),
        ("Canvas2DFrame", "DirarorevBaseObjectFrame"),
        ("Canvas2DSecond", "DirarorevBaseObjectSecond"),
        ("", ""),
    ];

    public static string GetCanvasName(StageLayer layer) => Names[(int)layer].Canvas;
    public static string GetBaseObjectName(StageLayer layer) => Names[(int)layer].Base;

    /// The first object with this name on the stage, including inactive ones.
    public static SceneObject? FindObject(string name)
    {
        // Without a manager or its root object there is nothing to search, so this is logged as an
        // error of its own.
        if (DirarorevManager.I?.rootObject is { } root) return FindObject(name, root);
        CoreDebug.LogError("[CommonDef] the manager's root object is missing.");
        return null;
    }

    public static SceneObject? FindObject(string name, SceneObject? root)
    {
        var found = Find(name, root);
        // The two messages tell a missing root from a name that doesn't exist below it.
        if (found == null) CoreDebug.LogError(root == null ? $"[CommonDef] no root to look for '{name}'." : $"[CommonDef] object not found: {name}");
        return found;
    }

    /// The same, but a missing object is no error.
    public static SceneObject? FindByRoot(string name) => Find(name, DirarorevManager.I?.rootObject);

    /// <summary>
    /// The root itself counts as a match, and a null root gives null.
    /// </summary>
    static SceneObject? Find(string name, SceneObject? root) => root == null || root.Name == name ? root : root.Find(name);

    /// <summary>
    /// Logs an error if the layer has no base object on the stage, so callers only need to check
    /// for null.
    /// </summary>
    public static SceneObject? FindBase(StageLayer layer) => FindObject(GetBaseObjectName(layer));

    /// <summary>
    /// Matches the whole name, including case: "move" is a tween, "Move" is not.
    /// </summary>
    public static bool IsCommandTween(string name) => name is "color" or "jump" or "move" or "rotate" or "scale"
        or "punchPosition" or "punchRotation" or "punchScale" or "shakePosition" or "shakeRotation" or "shakeScale";

    /// Scripts may only use the pictures that are meant for dramas.
    public static bool ValidateResourcePath(string path) => path.StartsWith(ResourcePathPrefixProper) && !path.StartsWith(ResourcePathPrefixForCard);
}
