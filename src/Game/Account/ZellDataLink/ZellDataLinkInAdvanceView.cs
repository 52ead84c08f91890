namespace Quorvin.Scene;

/// The two ways to link: out of this device, or into it.
public sealed class ZellDataLinkInAdvanceView : Component
{
    [Layout] readonly ZellDataLinkView view = null!;
    [Layout] readonly Button codeReissueButton = null!, inputSubmitButton = null!;

    public string userId { get; set; } = "";
    public string password { get; set; } = "";

    protected override void OnCreated()
    {
        codeReissueButton.OpenUnless(AuthUtil.GetUserId() != "" && TutorialData.GetTutorialFinished() ? null : "AccountLinkShowLater");
        codeReissueButton.OnOneClick(() => ZELLLinkPasswordDialog.Open(new(userId, password)));
        inputSubmitButton.OnOneClick(() => view.SetViewMode(ZellDataLinkView.ViewMode.Input));
    }
}
