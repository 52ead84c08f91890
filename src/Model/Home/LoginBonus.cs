namespace Quorvin.Model;

/// What the player gets for coming today.
public class LoginBonus
{
    public NormalLoginBonus? normalLoginBonus;
    public List<SpecialLoginBonus> specialLoginBonuses = [];
    public TotalLoginBonus? totalLoginBonus;
    public bool isLongTimeNoSee;

    public bool HasNomalLoginBonus => normalLoginBonus != null;
    public bool HasSpecialLoginBonus => specialLoginBonuses.Count > 0;
    public bool HasBonuses => HasNomalLoginBonus || HasSpecialLoginBonus;
}
