namespace Quorvin.Model;

public class PlayerSupporterController : PlayerModelController<PlayerSupporterController.SupporterData>
{
    public Supporter[] Supporters => Data?.supporters ?? [];

    /// Their cards are reckoned without this player's bonds.
    public override void Set(SupporterData? data, bool forceNotify = false)
    {
        base.Set(data, forceNotify);
        foreach (var card in Supporters.Select(supporter => supporter.supportCharacter).OfType<Character>()) card.NotOwnCharacter = true;
    }

    public class SupporterData
    {
        public Supporter[]? supporters;
    }
}
