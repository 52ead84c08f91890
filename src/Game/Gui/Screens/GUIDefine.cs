/*
 * Names shared GUI constants; CameraController gives main cameras the UiLayerName layer alone.
 */
namespace Quorvin.GUI;

public static class GUIDefine
{
    public const float ReferenceWidth = 1280;
    public const float ReferenceHeight = 720;
    public const string UiLayerName = "UI";
    public const string DialogSortingLayerName = "Dialog";
}
