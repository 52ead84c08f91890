namespace Quorvin.GUI;

/// A bar for a share, with something extra when it is full.
public sealed class ProgressBar2 : Component
{
    [Layout] readonly Image? barImage;
    [Layout] readonly SceneObject? fullEffectObject;

    public float CurrentLevel { get; private set; }

    public void SetLevel(float level)
    {
        CurrentLevel = Math.Clamp(level, 0, 1);
        barImage?.Amount = CurrentLevel;
        fullEffectObject?.Active = CurrentLevel == 1;
    }
}
