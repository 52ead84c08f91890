using Quorvin.Model;

namespace Quorvin.Scene;

/// She is taught new skills.
public sealed class SkillAcquisitionView : Component
{
    public void Initialize(Character character) { }

    public void OnEnter(Character character) { }

    public void ReloadView() { }
}
