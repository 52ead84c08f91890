using Quorvin.Model;

namespace Quorvin.Scene;

/// The talents that she was born with unfold.
public sealed class SkillView : Component
{
    public bool IsPlayingAnimation => false;

    public void Initialize(Character character, Action onCharacterUpdated) { }

    public void ReloadView() { }
}
