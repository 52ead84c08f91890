using Quorvin.QKL;

namespace Quorvin.Scene;

/// The policy itself. Nobody can agree to what she can't read, so without it the way leads back.
public sealed class PrivacyPolicyQKLComponent : StaticPageView
{
    public void Show() => Run(Load(PrivacyPolicyFile, failed: () =>
        DialogUtil.ShowOkDialog(Localize.I.Get("PrivacyPolicyErrorTitle"), Localize.I.Get("PrivacyPolicyErrorBody"), () => TitleScene.ChangeScene(),
            asSystemDialog: true)));
}
