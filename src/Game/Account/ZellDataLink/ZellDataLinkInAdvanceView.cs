/*
 * Serves as the first page of ZellDataLinkView: one button shows the credentials, the other
 * switches to the input page.
 */
namespace Quorvin.Scene;

/// Offers both directions: link this school to another device, or open another school here.
public sealed class ZellDataLinkInAdvanceView : Component
{
    [Layout] readonly ZellDataLinkView view = null!;
    [Layout] readonly Button codeReissueButton = null!, inputSubmitButton = null!;

    /// <summary>
    /// Both stay empty until ZellDataLinkView.SetCredentials passes on the server's answer; the
    /// button reads them at the click, not on creation.
    /// </summary>
    public string userId { get; set; } = "";
    public string password { get; set; } = "";

    protected override void OnCreated()
    {
        codeReissueButton.OpenUnless(AuthUtil.GetUserId() != "" && TutorialData.GetTutorialFinished() ? null : "AccountLinkShowLater");
        codeReissueButton.OnOneClick(() => ZELLLinkPasswordDialog.Open(new(userId, password)));
        inputSubmitButton.OnOneClick(() => view.SetViewMode(ZellDataLinkView.ViewMode.Input));
    }
}
