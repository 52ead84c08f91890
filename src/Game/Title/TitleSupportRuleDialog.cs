/*
 * Shows one of two static pages, chosen by the argument of Show.
 */
using Quorvin.QKL;

namespace Quorvin.Scene;

/// The privacy policy, or the licenses of the software that the game uses.
public sealed class TitleSupportRuleDialog : DialogBase<TitleSupportRuleDialog, TitleSupportRuleDialog.RuleType>
{
    public enum RuleType { PrivacyPolicy, License }

    [Layout] readonly Text titleText = null!;
    [Layout] readonly StaticPageView page = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(RuleType ruleType)
    {
        // The member's name is the text key, such as "PrivacyPolicy"; renaming a member requires
        // renaming its key.
        titleText.Value = Localize.I.Get($"{ruleType}");
        Run(page.Load(ruleType == RuleType.License ? StaticPageView.LicenseFile : StaticPageView.PrivacyPolicyFile));
    }
}
