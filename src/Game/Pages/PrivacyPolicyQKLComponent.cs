using Quorvin.QKL;

namespace Quorvin.Scene;

/// The privacy policy. If it can't be loaded, the player can't agree to it, and goes back.
public sealed class PrivacyPolicyQKLComponent : StaticPageView
{
    public void Show() => Run(Load(PrivacyPolicyFile, failed: () =>
        DialogUtil.ShowOkDialog(Localize.I.Get("PrivacyPolicyErrorTitle"), Localize.I.Get("PrivacyPolicyErrorBody"), () => TitleScene.ChangeScene(),
            asSystemDialog: true)));
}
