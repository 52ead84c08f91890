namespace Quorvin.Model;

/// What the player gets for coming today.
public class LoginBonus
{
    public NormalLoginBonus? normalLoginBonus;
    public List<SpecialLoginBonus> specialLoginBonuses = [];
    public TotalLoginBonus? totalLoginBonus;
    public bool isLongTimeNoSee;

    /// The stamp for the beginning of a month, which lies on the sheet of the day.
    public SpecialLoginBonus? Monthly => HasNomalLoginBonus ? specialLoginBonuses.Find(card => card.IsMonthly) : null;

    public bool HasNomalLoginBonus => normalLoginBonus != null;
    public bool HasSpecialLoginBonus => specialLoginBonuses.Count > 0;
    public bool HasBonuses => HasNomalLoginBonus || HasSpecialLoginBonus;
}
