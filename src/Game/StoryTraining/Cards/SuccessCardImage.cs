/*
 * Shows one practice card by switching its parts on and off and filling them with pictures from
 * SuccessCardResources. Init and InitCardBack both set Model and then call ShowFront, which picks
 * the visible side; after that, Init fills the parts that this kind of card uses.
 * HideCategoryLabel and SetToAdd change what Init has set, so callers use them after it: a later
 * Init decides on the label again and, for homework, replaces the text.
 */
namespace Quorvin.SuccessCardGame.UI;

/// Draws a practice card, or the back of one.
public class SuccessCardImage : Component
{
    // Tasks and homework show the remaining days in their corner.
    const float TitleWidth = 121, TitleBesideDays = 74;

    [Layout] readonly Image cardBase = null!, cardImage = null!, cardBack = null!, categoryLabel = null!, partner = null!, asked = null!;
    [Layout] readonly Text title = null!, toAdd = null!;
    [Layout] readonly SceneObject iconBase = null!, effects = null!, homework = null!;
    [Layout] readonly CardPoint powerPoint = null!, speedPoint = null!, techniquePoint = null!;
    [Layout] readonly Image[] actionIcons = [], lateIcons = [];

    public ISuccessPlanningCard? Model { get; protected set; }

    /// <param name="smallCard">Leaves out the effect.</param>
    public void Init(ISuccessPlanningCard? model, bool smallCard)
    {
        Model = model;
        ShowFront(model != null);
        if (model == null)
        {
            cardBack.Picture = SuccessCardResources.GetCardBack(special: false);
            return;
        }
        cardImage.Picture = SuccessCardResources.GetCardSprite(model);
        cardBase.Picture = SuccessCardResources.GetCardRaritySprite(model);
        title.Value = model.Title ?? "";
        title.Rect.Width = model.BombCard || model.TrialCard ? TitleBesideDays : TitleWidth;
        bool brings = model.TrainingCard || model.SpecialPracticeCard;
        iconBase.Active = brings && !smallCard;
        effects.Active = !brings && !model.BombCard && !smallCard;
        // Homework explains how to complete it, and the penalty.
        homework.Active = model.BombCard && !smallCard;
        if (model.BombCard)
        {
            SetToAdd(MissingCards.ToAdd(model, 0));
            ShowIcons(lateIcons, SuccessCardResources.GetBombEffectIcons(model));
        }
        if (brings)
        {
            powerPoint.Show(model.PowerPoint);
            speedPoint.Show(model.SpeedPoint);
            techniquePoint.Show(model.TechniquePoint);
        }
        else ShowIcons(actionIcons, SuccessCardResources.GetActionEffectIcons(model));
        partner.Picture = asked.Picture = SuccessCardResources.GetPartnerIcon(model);
        // The parent is switched, so the partner picture goes together with its surroundings.
        // Homework shows the same picture through asked instead.
        partner.Object.Parent!.Active = partner.Picture != null && !homework.Active;
        categoryLabel.Picture = SuccessCardResources.GetCardCategoryLabelSprite(model.RootCategory, model.AdditionalCard);
        categoryLabel.Object.Active = categoryLabel.Picture != null;
    }

    /// <summary>
    /// Places beyond the end of the list get null and are hidden, and icons beyond the last place
    /// are dropped. With three places and two icons, the third place is switched off, which also
    /// clears what an earlier card left there.
    /// </summary>
    static void ShowIcons(Image[] places, List<Picture?> icons)
    {
        foreach (var (i, place) in places.Index())
        {
            place.Picture = icons.ElementAtOrDefault(i);
            place.Object.Active = place.Picture != null;
        }
    }

    public void InitCardBack(bool special)
    {
        Model = null;
        ShowFront(false);
        cardBack.Picture = SuccessCardResources.GetCardBack(special);
    }

    /// <param name="words">What the homework still needs.</param>
    public void SetToAdd(string words) => toAdd.Value = words;

    public void HideCategoryLabel() => categoryLabel.Object.Active = false;

    /// <summary>
    /// Turning to the front leaves the optional parts alone, because Init decides on each of them.
    /// Turning to the back has to switch them off, or those of the previous card would lie over it.
    /// </summary>
    void ShowFront(bool front)
    {
        cardBase.Object.Active = cardImage.Object.Active = title.Object.Active = front;
        cardBack.Object.Active = !front;
        if (!front) iconBase.Active = effects.Active = homework.Active = categoryLabel.Object.Active = partner.Object.Parent!.Active = false;
    }
}
