namespace Quorvin.GUI;

/// The title of a screen that has no way back.
public sealed class SceneTitle : Component
{
    [Layout] readonly LocalizeText title = null!;

    public void SetTitle(string? titleKey)
    {
        if (titleKey != null) title.SetKey(titleKey);
    }
}
