namespace Quorvin.SuccessCardGame.UI;

/// The name of a selected card in its color.
public sealed class SuccessCardInformationTitleLabel : Component
{
    const float EntryTime = 0.2f;

    [Layout] readonly Text title = null!;
    [Layout] readonly Image icon = null!;
    [Layout] readonly Shape plate = null!;

    /// The card's slot in the hand.
    public int Index { get; private set; }

    public void Init(ISuccessPlanningCard card, int index)
    {
        Index = index;
        title.Value = card.Title ?? "";
        icon.Picture = SuccessCardResources.GetCardTypeIcon(card);
        plate.Fill = SuccessCardResources.ColorOf(card);
        var group = Object.GetOrAdd<Group>();
        group.Alpha = 0;
        group.FadeTo(1, EntryTime);
    }
}
