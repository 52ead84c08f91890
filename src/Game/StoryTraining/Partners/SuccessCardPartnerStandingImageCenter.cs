/*
 * Keeps one figure for each of the day's partners and spreads them evenly. ShowAllPartners
 * compares the figures in displayList with the current partners, removes those who left, adds the
 * new ones and moves the rest. SetFocusPartnerStandingImage then changes their looks to match the
 * selected cards. At most one of the three messages is visible, and both methods choose it again.
 */
using System.Numerics;

namespace Quorvin.SuccessCardGame.UI;

/// The day's partners, standing behind the hand.
public sealed class SuccessCardPartnerStandingImageCenter : Component
{
    /// <summary>
    /// Two partners share the narrower width and stand at -150 and 150. Three share 660 and stand
    /// at -220, 0 and 220.
    /// </summary>
    const float AwayTime = 0.15f, MoveTime = 0.3f, PairWidth = 600, Width = 660;

    [Layout] readonly SceneObject displayArea = null!, messageBalloon = null!, systemMessage = null!, skipMessage = null!;
    [Layout] readonly SuccessCardPartnerStandingImageController standingImage = null!;

    readonly List<SuccessCardPartnerStandingImageController> displayList = [];

    public void ShowAllPartners()
    {
        bool away = SuccessCardManager.I.IsSpecialPracticeMode;
        Object.Active = !away;
        // A special practice has an empty list here, so the loop below removes every figure.
        var partners = away ? [] : SuccessCardManager.I.GetPartnerNow();
        // Copied to an array first, because the loop removes entries from the list that the query
        // reads.
        foreach (var gone in displayList.Where(girl => partners.TrueForAll(partner => partner.Model.id != girl.DisplayModel.Model.id)).ToArray())
        {
            displayList.Remove(gone);
            gone.Object.Destroy();
        }
        // The filter is evaluated while displayList grows, so a partner who is listed twice gets
        // only one figure.
        foreach (var partner in partners.Where(partner => displayList.TrueForAll(girl => girl.DisplayModel.Model.id != partner.Model.id)))
        {
            var girl = standingImage.Object.Copy<SuccessCardPartnerStandingImageController>(displayArea);
            girl.Init(partner);
            displayList.Add(girl);
            // She starts at her final place, so that only the partners who stayed slide there in
            // the next loop.
            girl.Rect.Position = PlaceOf(displayList.Count - 1, partners.Count);
        }
        for (int i = 0; i < displayList.Count; i++) displayList[i].Rect.MoveTo(PlaceOf(i, displayList.Count), MoveTime);
        if (!away) ResetMessage();
    }

    /// Partners who gain from a selected card come to the front.
    public void SetFocusPartnerStandingImage(IReadOnlyList<int> cardIndexes)
    {
        if (SuccessCardManager.I.IsSpecialPracticeMode) return;
        if (cardIndexes.Count == 0)
        {
            // Without a selection nobody is favoured or shaded, and the usual message returns.
            displayList.ForEach(girl => girl.SetDefault());
            ResetMessage();
            return;
        }
        var hand = SuccessCardManager.I.Hand;
        // An empty slot of the hand is null and counts as no gain. One suitable card is enough for
        // the focus.
        foreach (var girl in displayList)
            if (cardIndexes.Any(slot => hand[slot] is { } card && SuccessPlanningCard.CanGetIntimacyWith(card, girl.DisplayModel.CardGroup))) girl.SetFocus();
            else girl.SetShadow();
        ShowMessage(null);
    }

    /// Hides them while a picture shows them practicing.
    public void SetAway(bool away) => displayArea.GetOrAdd<Group>().FadeTo(away ? 0 : 1, AwayTime);

    public void HideAllStandingImage()
    {
        displayList.ForEach(girl => girl.SetDefault());
        ShowMessage(null);
    }

    /// <summary>
    /// The chance to pass this turn goes first, then the balloon if anyone is present, and the
    /// system message for an empty ground.
    /// </summary>
    void ResetMessage() => ShowMessage(SuccessCardManager.I.IsPossibleToPassThisTurn ? skipMessage : displayList.Count > 0 ? messageBalloon : systemMessage);

    /// <summary>
    /// Null hides all three messages.
    /// </summary>
    void ShowMessage(SceneObject? message)
    {
        foreach (var known in (SceneObject[])[messageBalloon, systemMessage, skipMessage]) known.Active = known == message;
    }

    // Evenly distributed, with the middle at 0.
    static Vector2 PlaceOf(int number, int count) => new(((number + 0.5f) / count - 0.5f) * (count == 2 ? PairWidth : Width), 0);
}
