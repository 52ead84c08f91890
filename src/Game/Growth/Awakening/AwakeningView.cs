namespace Quorvin.Scene;

/// She awakens to a higher rarity.
public sealed class AwakeningView : Component
{
    public bool IsAnimationPlaying => false;

    public void InitializeAwakeningView(ulong targetCharacterId, AwakeningMaterialSelectModeFooter.Selected materials, bool isTutorial, Action onEnd) { }

    public void ReloadView() { }
}
