namespace Quorvin.Model;

/// What the player gets for coming today. Without a sheet there is nothing today.
public class LoginBonus
{
    public NormalLoginBonus? normalLoginBonus;
    public TotalLoginBonus totalLoginBonus = new();

    /// She was away for long.
    public bool isLongTimeNoSee;

    public bool HasBonuses => normalLoginBonus != null;
}
