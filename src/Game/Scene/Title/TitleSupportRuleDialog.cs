/*
 * Shows one of two text pages, chosen by the RuleType given to Show, which sets the title and
 * starts loading the page's file.
 */
using Quorvin.QKL;

namespace Quorvin.Scene;

/// The privacy policy, or what the game is made with.
public sealed class TitleSupportRuleDialog : DialogBase<TitleSupportRuleDialog, TitleSupportRuleDialog.RuleType>
{
    /// <summary>
    /// The names are also the localization keys of the title, so a renamed member needs a renamed
    /// key.
    /// </summary>
    public enum RuleType { PrivacyPolicy, License }

    const string PrivacyPolicyFile = "privacy_policy.txt", LicenseFile = "license.txt";

    [Layout] readonly Text titleText = null!;
    [Layout] readonly StaticPageView page = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(RuleType ruleType)
    {
        titleText.Value = Localize.I.Get($"{ruleType}");
        Run(page.Load(ruleType == RuleType.License ? LicenseFile : PrivacyPolicyFile));
    }
}
