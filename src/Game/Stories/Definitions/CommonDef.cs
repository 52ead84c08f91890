namespace Quorvin.Dirarorev;

/// Names that scripts, layouts and commands of the dramas share.
public static class CommonDef
{
    /// The layers of the drama screen, from back to front.
    public enum eBASEID { BG, EFFECTED, FIRST, HALF, FRAME, SECOND, MAX }
    public enum BackgroundTimeSlot { Unknown, Daylight, Sunset, Night }

    public enum RimLightEffect
    {
        Unknown, DaylightA, DaylightB, SunsetA, SunsetB, NightA, NightB, SunsetC, SunsetD, NightC, NightD, AlteredByOmni,
    }

    public const string
        mainCameraName = "MainCamera", effectedCameraName = "EffectedCamera", uiCameraName = "UICamera",
        eventSystemName = "EventSystem", layerName = "Dirarorev", EffectedLayerName = "AnimationBack", UILayerName = "UI",
        imageEffectBlue = "Blue", imageEffectGrayScale = "GrayScale", imageEffectGreen = "Green", imageEffectInvert = "Invert", imageEffectRed = "Red",
        imageEffectSepia = "Sepia", imageEffectBlurBloom = "BlurBloom", imageEffectSepiaBlurBloom = "SepiaBlurBloom",
        MessageWindowAsset = "MessageWindowAsset", MessageWindowBase = "MessageWindowBase",
        ResourcePathPrefixProper = "Episode/", ResourcePathPrefixForCard = "Card/",
        spritePath = "Prefabs/Dirarorev/System/DirarorevSprite", maskPath = "Prefabs/Dirarorev/System/DirarorevMask",
        textPath = "Prefabs/Dirarorev/System/DirarorevText", textFlexPath = "Prefabs/Dirarorev/System/FlexTextWindowWithTails",
        MessageWindowPath = "Prefabs/Dirarorev/System/DirarorevMessageWindow";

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

    public static string GetCanvasName(eBASEID eId) => Names[(int)eId].Canvas;
    public static string GetBaseObjectName(eBASEID eId) => Names[(int)eId].Base;

    /// The first object of that name on the drama's stage, also one that is switched off.
    public static SceneObject? FindObject(string name)
    {
        if (DirarorevManager.I?.rootObject is { } root) return FindObject(name, root);
        CoreDebug.LogError("[CommonDef] the manager's root object is missing.");
        return null;
    }

    public static SceneObject? FindObject(string name, SceneObject? root)
    {
        var found = Find(name, root);
        if (found == null) CoreDebug.LogError(root == null ? $"[CommonDef] no root to look for '{name}'." : $"[CommonDef] object not found: {name}");
        return found;
    }

    /// The same for those who don't mind when there is none.
    public static SceneObject? FindByRoot(string name) => Find(name, DirarorevManager.I?.rootObject);

    static SceneObject? Find(string name, SceneObject? root) => root == null || root.Name == name ? root : root.Find(name);

    public static SceneObject? FindBase(eBASEID eId) => FindObject(GetBaseObjectName(eId));

    public static bool IsCommandTween(string name) => name is "color" or "jump" or "move" or "rotate" or "scale"
        or "punchPosition" or "punchRotation" or "punchScale" or "shakePosition" or "shakeRotation" or "shakeScale";

    /// Scripts show pictures of dramas only.
    public static bool ValidateResourcePath(string path) => path.StartsWith(ResourcePathPrefixProper) && !path.StartsWith(ResourcePathPrefixForCard);
}
