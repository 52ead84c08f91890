namespace Quorvin.GUI;

/// While it is enabled, a camera shows its picture as moving water reflects it.
public sealed class WaterReflectionEffectController : Component
{
    Ripple? targetEffect;

    /// Without one it is the camera of the current screen.
    [Layout] readonly Camera? targetCamera;

    /// Waves in a pixel, and pixels by which they move the picture.
    [Layout] public float frequencyScale { get; set; } = 0.01f;
    [Layout] public float refractiveIndex { get; set; } = 10;

    protected override void OnFrame()
    {
        if (!targetEffect.Alive() && (targetCamera ?? SceneManager.I.CurrentScene?.MainCamera) is { } camera) targetEffect = camera.Object.Add<Ripple>();
        if (targetEffect != null) (targetEffect.Frequency, targetEffect.Strength) = (frequencyScale, refractiveIndex);
    }

    protected override void OnDisabled()
    {
        if (targetEffect.Alive()) targetEffect.Object.Remove(targetEffect);
        targetEffect = null;
    }
}
