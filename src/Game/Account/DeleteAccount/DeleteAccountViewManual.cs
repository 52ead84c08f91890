/*
 * Offers two ways on from the explanation: to the address page, or straight to the code page for a
 * player who already has a code.
 */
using R3;

namespace Quorvin.Scene;

/// Explains what will be lost.
public sealed class DeleteAccountViewManual : Component
{
    [Layout] readonly DeleteAccountView view = null!;
    [Layout] readonly Toggle checkBox = null!;
    [Layout] readonly Button toInputButton = null!, toCodeAuthButton = null!;

    protected override void OnCreated()
    {
        Agree(checkBox.IsOn);
        Own(checkBox.Changes.Subscribe(Agree));
        toInputButton.OnOneClick(() => view.SetViewMode(DeleteAccountView.ViewMode.Input));
        toCodeAuthButton.OnOneClick(() => view.SetViewMode(DeleteAccountView.ViewMode.CodeAuth));
    }

    /// <summary>
    /// Shuts only the way to the address; the code page has a checkbox of its own.
    /// </summary>
    void Agree(bool agreed) => toInputButton.OpenUnless(agreed ? null : "AccountAgreeFirst");
}
