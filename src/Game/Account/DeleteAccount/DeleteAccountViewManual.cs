using R3;

namespace Quorvin.Scene;

/// Tells what will be gone.
public sealed class DeleteAccountViewManual : Component
{
    [Layout] readonly DeleteAccountView view = null!;
    [Layout] readonly Toggle checkBox = null!;
    [Layout] readonly Button toInputButton = null!, toCodeAuthButton = null!;

    protected override void OnCreated()
    {
        toInputButton.Interactable = checkBox.IsOn;
        Own(checkBox.Changes.Subscribe(agreed => toInputButton.Interactable = agreed));
        toInputButton.OnOneClick(() => view.SetViewMode(DeleteAccountView.ViewMode.Input));
        toCodeAuthButton.OnOneClick(() => view.SetViewMode(DeleteAccountView.ViewMode.CodeAuth));
    }
}
