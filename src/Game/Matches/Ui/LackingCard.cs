using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.Game.Ui;

/// Where the cards would lie: the one that would help now, if she could pay it. So nobody wonders why the match doesn't stop. It goes by itself.
public sealed class LackingCard : Component
{
    [Layout] readonly Image title = null!;
    [Layout] readonly Text name = null!, cost = null!, lack = null!;

    public bool IsSeen => Object.ActiveInTree && !Get<Animator>()!.Is("Gone");

    protected override void OnCreated() => Context.Displays.LackingCard = this;

    public void Show(OrderOffer offer)
    {
        var order = offer.Order.MasterTactic!;
        (title.Picture, name.Value) = (IconAtlasManager.I.GetTacticsIcon(order.groupId), order.title);
        (cost.Value, lack.Value) = ($"{offer.Order.Cost}", offer.Note);
        Get<Animator>()!.Play("In");
    }
}
