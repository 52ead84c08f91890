namespace Quorvin.Scene;

/// The tab of the awakenings shines when she can become UR.
public sealed class AwakeningButtonChanger : Component
{
    [Layout] readonly SceneObject urSign = null!;

    public void SetIsUR(bool isUR) => urSign.Active = isUR;
}
