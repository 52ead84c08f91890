namespace Quorvin.GUI;

/// Lets animations shake the screen by the number of a preset.
public sealed class CameraShakerDispatcher : Component
{
    public sealed class CameraShakerPresets
    {
        /// Without one it is the camera of the current screen.
        [Layout] public Camera? targetCamera;
        [Layout] public float duration = 0.3f, randomness = 90;
        [Layout] public int strength = 12, vibrato = 10;
    }

    [Layout] readonly List<CameraShakerPresets> shakePresets = [];

    public void DispatchShake(int presetIndex)
    {
        if (CameraOf(presetIndex) is not { } camera) return;
        var preset = shakePresets[presetIndex];
        camera.Object.GetOrAdd<CameraShaker>().ShakeWithParam(preset.duration, preset.strength, preset.vibrato, preset.randomness);
    }

    public void DispatchSkip(int presetIndex) => CameraOf(presetIndex)?.Get<CameraShaker>()?.Skip();

    Camera? CameraOf(int presetIndex) =>
        shakePresets.ElementAtOrDefault(presetIndex) is { } preset ? preset.targetCamera ?? SceneManager.I.CurrentScene?.MainCamera : null;
}
