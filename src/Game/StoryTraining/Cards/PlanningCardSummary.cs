/*
 * Shows one practice card with its effect and its owner's label. SetPlanningCard fills a single
 * summary, and ShowAll spreads a girl's cards over an array of them.
 */
using Quorvin.SuccessCardGame;
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.GUI;

/// A practice card beside the girl who brings it: its effect and its owner.
public sealed class PlanningCardSummary : Component
{
    public enum OwnerType { None, Player, Supporter }

    [Layout] readonly SuccessCardImage cardThumbnail = null!;
    [Layout] readonly SceneObject trainingInfoRoot = null!, actionInfoRoot = null!;
    [Layout] readonly Text powerText = null!, speedText = null!, techniqueText = null!;
    [Layout] readonly Image[] effectImages = [];
    [Layout] readonly Image ownerTypeImage = null!;

    public void SetPlanningCard(ISuccessPlanningCard card, OwnerType ownerType)
    {
        cardThumbnail.Init(card, smallCard: true);
        // The owner has an image of its own here, so the thumbnail doesn't repeat it.
        cardThumbnail.HideCategoryLabel();
        (trainingInfoRoot.Active, actionInfoRoot.Active) = (card.TrainingCard, !card.TrainingCard);
        if (card.TrainingCard) (powerText.Value, speedText.Value, techniqueText.Value) = ($"{card.PowerPoint}", $"{card.SpeedPoint}", $"{card.TechniquePoint}");
        else
        {
            var icons = SuccessCardResources.GetActionEffectIcons(card);
            // Slots beyond the last icon get null, which clears what a previous card left there;
            // icons beyond the last slot are dropped.
            for (int i = 0; i < effectImages.Length; i++) effectImages[i].Picture = icons.ElementAtOrDefault(i);
        }
        ownerTypeImage.Picture = GetOwnerTypeSprite(ownerType, card.AdditionalCard);
    }

    /// Shows as many of her cards as there is room for.
    public static void ShowAll(PlanningCardSummary[] summaries, Character girl, OwnerType ownerType)
    {
        // The deck card has the first place even if it is null. Without one, but with two shop
        // cards and three summaries, summary 0 is hidden and 1 and 2 show the shop cards.
        SuccessPlanningCard?[] cards = [girl.GetSuccessDeckCard(), .. girl.GetSuccessShopCards()];
        foreach (var (i, summary) in summaries.Index())
        {
            summary.Object.Active = cards.ElementAtOrDefault(i) != null;
            if (cards.ElementAtOrDefault(i) is { } card) summary.SetPlanningCard(card, ownerType);
        }
    }

    /// <summary>
    /// None falls through to the story label. ShowAll's shop cards get their variant through
    /// AdditionalCard, passed as shopCard.
    /// </summary>
    public static Picture? GetOwnerTypeSprite(OwnerType ownerType, bool shopCard) => SuccessCardResources.GetCardCategoryLabelSprite(ownerType switch
    {
        OwnerType.Player => SuccessPlanningCard.CardRootCategory.Order,
        OwnerType.Supporter => SuccessPlanningCard.CardRootCategory.Supporter,
        _ => SuccessPlanningCard.CardRootCategory.Story,
    }, shopCard);
    /// <summary>
    /// Needs a Button on the same object as this component.
    /// </summary>
    public Button ProvideButton() => Get<Button>()!;
}
