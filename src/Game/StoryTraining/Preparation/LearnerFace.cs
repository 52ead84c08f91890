using Quorvin.Characters;

namespace Quorvin.Success;

/// A girl of the line-up. A tap lists the skills that she can learn.
public sealed class LearnerFace : Component
{
    [Layout] readonly Portrait portrait = null!;
    [Layout] readonly SceneObject cursor = null!;

    public event Action? OnTapped;

    protected override void OnCreated() => Get<Button>()!.OnClick(() => OnTapped?.Invoke());

    public void Show(Character? girl, bool chosen)
    {
        Object.Active = girl != null;
        cursor.Active = chosen;
        if (girl != null) portrait.Shot = FaceRow.FaceOf(girl);
    }
}
