using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.Game.Ui;

/// Where the cards would lie: the one that would help now, if she could pay it, or if there were another pitcher. So nobody wonders why the
/// match doesn't stop. It goes by itself.
public sealed class LackingCard : Component
{
    [Layout] readonly Image title = null!;
    [Layout] readonly Text name = null!, cost = null!, lack = null!;
    [Layout] readonly SceneObject price = null!;

    public bool IsSeen => Object.ActiveInTree && !Get<Animator>()!.Is("Gone");

    protected override void OnCreated() => Context.Displays.LackingCard = this;

    public void Show(OrderOffer offer)
    {
        var order = offer.Order.MasterTactic!;
        cost.Value = $"{offer.Order.Cost}";
        Show(IconAtlasManager.I.GetTacticsIcon(order.groupId), order.title, offer.Note, hasPrice: true);
    }

    /// The pitcher is tired, and stays.
    public void ShowNoRelief() => Show(Picture.Find("ui/icons/substitute"), Localize.I.Get("MatchBenchRelieve"),
        Localize.I.Get(SubstitutionCandidates.NextPitcher == null ? "MatchBenchNoOtherPitcher" : "MatchBenchNobodyBetter"), hasPrice: false);

    void Show(Picture? icon, string order, string why, bool hasPrice)
    {
        (title.Picture, name.Value, lack.Value, price.Active) = (icon, order, why, hasPrice);
        Get<Animator>()!.Play("In");
    }
}
