namespace Quorvin.Dialog;

static class DialogPlace
{
    /// Draws a dialog with another camera or on another layer.
    public static void DrawWith(this DialogBase dialog, Camera? camera, string? layer)
    {
        if (camera != null) dialog.Canvas.Camera = camera;
        if (layer != null) dialog.Object.GetOrAdd<ChildrenLayerSetter>().Apply(layer);
    }
}
