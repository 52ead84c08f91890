namespace Quorvin.Dialog;

static class DialogPlace
{
    /// Puts a dialog among what another camera shows, or on another layer.
    public static void DrawWith(this DialogBase dialog, Camera? camera, string? layer)
    {
        if (camera != null) dialog.Canvas.Camera = camera;
        if (layer != null) dialog.Object.GetOrAdd<ChildrenLayerSetter>().Apply(layer);
    }
}
