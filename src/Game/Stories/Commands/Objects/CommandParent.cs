namespace Quorvin.Dirarorev;

/// Moves an object to another parent.
public sealed class CommandParent : DramaCommand
{
    /// What happens to its position: the screen position becomes the position relative to the parent, stays the same, or the old relative position is kept.
    public enum InheritType { InheritQuorvin, InheritOn, InheritOff }

    protected override void Register() => Add("parent", arguments =>
    {
        string name = arguments.Path("parent");
        var child = CommonDef.FindObject(arguments.Path("child"));
        if (child != null && CommonDef.FindObject(name) is { } parent) Hang(child, parent, (InheritType)arguments.Int("inherit"));
        if (name == CommonDef.GetBaseObjectName(CommonDef.StageLayer.Effected)) SetLayer(child, CommonDef.EffectedLayerName);
        if (name == CommonDef.GetBaseObjectName(CommonDef.StageLayer.Frame)) SetLayer(child, CommonDef.UILayerName);
    });

    static void Hang(SceneObject child, SceneObject parent, InheritType inherit)
    {
        if (inherit is not (InheritType.InheritOn or InheritType.InheritOff))
            child.Rect.ScreenPosition += parent.Rect.ScreenPosition - Screen.Size / 2;
        child.MoveTo(parent, keepOnScreen: inherit != InheritType.InheritOff);
    }

    static void SetLayer(SceneObject? thing, string layerName)
    {
        if (thing == null)
        {
            CoreDebug.LogError("[CommandParent] null reference.");
            return;
        }
        thing.Layer = layerName;
        foreach (var child in thing.Children) SetLayer(child, layerName);
    }
}
