namespace Quorvin.GUI;

/// The plus button beside the stamina.
public sealed class ActRecoveryButton : Component
{
    protected override void OnCreated() => Get<Button>().OnOneClick(() => MainStoryActRecoveryConfirmDialog.Open(new(IsShortageMode: false)));
}
