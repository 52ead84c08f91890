/*
 * Gathers the normal, special and total bonuses of a login, tells which are present, and lists the
 * background bundles that the special ones need.
 */
namespace Quorvin.Model;

/// What the player gets for coming today.
public class LoginBonus
{
    const string SpecialBackgroundPattern = "ondemandloginbonus/ondemandloginbonus_loginbonus_special_{0:D3}_cp.bndl";

    public NormalLoginBonus? normalLoginBonus;
    public List<SpecialLoginBonus> specialLoginBonuses = [];
    public TotalLoginBonus? totalLoginBonus;
    public bool isLongTimeNoSee;

    public bool HasNomalLoginBonus => normalLoginBonus != null;
    public bool HasSpecialLoginBonus => specialLoginBonuses.Count > 0;
    /// <summary>
    /// A total bonus alone doesn't count.
    /// </summary>
    public bool HasBonuses => HasNomalLoginBonus || HasSpecialLoginBonus;

    /// The backgrounds that must be there before the special bonuses show.
    public List<string> OnDemandLoginBonusAssetNames =>
        [.. specialLoginBonuses.Select(bonus => Manager.Master.LoginBonusSheet.Get(bonus.loginBonusSheetId)).OfType<Master.LoginBonusSheet>().Select(BundleOf)];

    /// <summary>
    /// A loginBonusId of 7 is padded to "007" in the pattern. With a path set but no manifest, the
    /// result is empty.
    /// </summary>
    static string BundleOf(Master.LoginBonusSheet sheet) => sheet.backgroundImagePath == ""
        ? string.Format(SpecialBackgroundPattern, sheet.loginBonusId)
        : AssetBundleManager.Manifest?.GetAssetBundlePath(sheet.backgroundImagePath) ?? "";
}
