/*
 * Closes with true only when the player accepts. Declining or going back returns her to the title,
 * while reading the terms closes the dialog and later runs the caller's action.
 */
using Quorvin.GUI.ExternalLink;

namespace Quorvin.Dialog;

/// Asks a new player to agree to the terms.
public sealed class TermsOfServiceDialog : DialogBase<TermsOfServiceDialog, Action, bool>
{
    [Layout] readonly Button termsOfServiceButton = null!, acceptButton = null!, cancelButton = null!, privacyPolicyButton = null!;

    Action? afterTermsOfServiceArbitraryAction;

    protected override void OnCreated()
    {
        acceptButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(Decline);
        privacyPolicyButton.OnOneClick(() => PrivacyPolicyDialog.Open());
        termsOfServiceButton.OnOneClick(() =>
        {
            // Held in a local, since the answer comes after this dialog has closed. The action is
            // used for either answer, so the caller can carry on.
            var after = afterTermsOfServiceArbitraryAction;
            Close(false);
            ExternalLink.OpenURLConfirmation(yes =>
            {
                if (yes) ExternalLink.OpenURL(GameDefine.TermsOfServiceUrl, after);
                else after?.Invoke();
            });
        });
    }

    public override void Show(Action argument) => afterTermsOfServiceArbitraryAction = argument;

    protected override void OnBackEvent() => Decline();

    void Decline()
    {
        Close(false);
        TitleScene.ChangeScene();
    }
}
