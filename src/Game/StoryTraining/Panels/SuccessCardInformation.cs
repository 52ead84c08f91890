namespace Quorvin.SuccessCardGame.UI;

/// Names the selected cards and describes the first one, unless its numbers are enough.
public sealed class SuccessCardInformation : Component
{
    [Layout] readonly SuccessCardInformationDescription actionInfoItem = null!;
    [Layout] readonly SuccessCardInformationTitleLabel cardInfoItem = null!, spCardInfoItem = null!;
    [Layout] readonly SceneObject titleLabelList = null!, trialIcon = null!;

    readonly List<SuccessCardInformationTitleLabel> displayTitleLabel = [];

    /// <param name="indexes">Slots of the hand, in the order of selection.</param>
    public void Show(IReadOnlyList<int> indexes)
    {
        var hand = SuccessCardManager.I.Hand;
        var first = indexes.Count > 0 && hand[indexes[0]] is { } card && IsDescribed(card) ? card : null;
        actionInfoItem.Object.Active = false;
        if (first != null) Describe(indexes[0]);
        var named = first == null ? indexes : [.. indexes.Skip(1)];
        foreach (var gone in displayTitleLabel.Where(label => !named.Contains(label.Index)).ToArray())
        {
            displayTitleLabel.Remove(gone);
            gone.Object.Destroy();
        }
        for (int i = 0; i < named.Count; i++)
        {
            if (displayTitleLabel.Find(label => label.Index == named[i]) is not { } label)
            {
                label = (hand[named[i]]!.SpecialPracticeCard ? spCardInfoItem : cardInfoItem).Object.Copy<SuccessCardInformationTitleLabel>(titleLabelList);
                label.Init(hand[named[i]]!, named[i]);
                displayTitleLabel.Add(label);
            }
            label.Object.SiblingIndex = i;
        }
    }

    /// Describes any card until the selection changes.
    public void Describe(int index)
    {
        if (SuccessCardManager.I.Hand[index] is not { } card || !IsDescribed(card)) return;
        actionInfoItem.Object.Active = true;
        actionInfoItem.SetCardInfo(card);
    }

    /// The hand contains a task.
    public void SetTrialIcon(bool shown) => trialIcon.Active = shown;

    // Practice cards that also count as another color look like any other.
    static bool IsDescribed(ISuccessPlanningCard card) => card.ActionCard || card.BombCard || card.TrialCard
        || card.PositiveEffects.Any(effect => effect.Effect == SuccessCardEffectEnum.WildGroup);
}
