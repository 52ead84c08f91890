namespace Quorvin.Scene;

/// Highlights the awakening tab when the girl can become UR.
public sealed class AwakeningButtonChanger : Component
{
    [Layout] readonly SceneObject urSign = null!;

    public void SetIsUR(bool isUR) => urSign.Active = isUR;
}
