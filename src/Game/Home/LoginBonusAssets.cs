/*
 * Turns a login's special bonuses into the bundle names of their sheet backgrounds, leaving out
 * bonuses without a sheet in the master data.
 */
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin;

public static class LoginBonusAssets
{
    const string SpecialBackgroundPattern = "ondemandloginbonus/ondemandloginbonus_loginbonus_special_{0:D3}_cp.bndl";

    extension(Model.LoginBonus login)
    {
        /// The backgrounds that must be there before the special bonuses show.
        public List<string> OnDemandLoginBonusAssetNames =>
            [.. login.specialLoginBonuses.Select(bonus => Master.LoginBonusSheet.Get(bonus.loginBonusSheetId)).OfType<LoginBonusSheet>().Select(BundleOf)];
    }

    /// <summary>
    /// Without an image path the sheet's number decides: loginBonusId 7 ends in
    /// special_007_cp.bndl. A missing manifest gives an empty name.
    /// </summary>
    static string BundleOf(LoginBonusSheet sheet) => sheet.backgroundImagePath == ""
        ? string.Format(SpecialBackgroundPattern, sheet.loginBonusId)
        : AssetBundleManager.Manifest?.GetAssetBundlePath(sheet.backgroundImagePath) ?? "";
}
