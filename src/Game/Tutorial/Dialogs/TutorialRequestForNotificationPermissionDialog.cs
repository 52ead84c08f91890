using R3;

namespace Quorvin.Dialog;

/// Says why the game wants to send notices, before the system asks.
public sealed class TutorialRequestForNotificationPermissionDialog : DialogBase<TutorialRequestForNotificationPermissionDialog, Unit, Unit>
{
    [Layout] readonly Button _closeButton = null!;

    protected override void OnCreated() => _closeButton.OnOneClick(() => Close(Unit.Default));
}
