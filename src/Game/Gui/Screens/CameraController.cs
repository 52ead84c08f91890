/*
 * Copies the layout's settings to the object's Camera when the component is enabled, and again
 * when SetClearFlag changes the mode.
 */
namespace Quorvin.GUI;

/// Sets up the camera of a screen.
public sealed class CameraController : Component
{
    public enum ClearMode
    {
        SolidColor,

        /// Keeps the picture of the cameras behind.
        DepthOnly,
    }

    [Layout] readonly bool isMainCamera = true;
    [Layout] readonly float depth = -1;
    [Layout] readonly List<string> cullingMask = [];
    [Layout] readonly SkiaSharp.SKColor color = SkiaSharp.SKColors.Black;
    [Layout] ClearMode clearFlag;

    public ClearMode ClearFlag => clearFlag;

    protected override void OnEnabled() => Apply();

    public void SetClearFlag(ClearMode flag)
    {
        clearFlag = flag;
        Apply();
    }

    public void Apply()
    {
        // A mode set too early stays in clearFlag for the next Apply.
        if (!Running || Get<Camera>() is not { } camera) return;
        camera.Clear = clearFlag == ClearMode.SolidColor ? color : null;
        // A main camera ignores cullingMask and depth: a depth of 5 still becomes -1.
        camera.Layers = isMainCamera ? [GUIDefine.UiLayerName] : cullingMask;
        camera.Depth = isMainCamera ? -1 : depth;
    }
}
