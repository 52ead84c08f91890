namespace Quorvin.Model;

/// The rewards for today's login.
public class LoginBonus
{
    public NormalLoginBonus? normalLoginBonus;
    public List<SpecialLoginBonus> specialLoginBonuses = [];
    public TotalLoginBonus? totalLoginBonus;
    public bool isLongTimeNoSee;

    /// The stamp for the first login of a month, which is shown on the daily sheet.
    public SpecialLoginBonus? Monthly => HasNomalLoginBonus ? specialLoginBonuses.Find(card => card.IsMonthly) : null;

    public bool HasNomalLoginBonus => normalLoginBonus != null;
    public bool HasSpecialLoginBonus => specialLoginBonuses.Count > 0;
    public bool HasBonuses => HasNomalLoginBonus || HasSpecialLoginBonus;
}
