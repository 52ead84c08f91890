/*
 * Fills the legend for one card. Show sets the marks and works out the words for every line, even
 * one that stays hidden; Tell then writes the words and shows or hides the parent of the text, so
 * that the whole line goes and not just its words.
 */
using Quorvin.Model.Enum;

namespace Quorvin.GUI;

/// The lines of the legend, one for each mark.
public sealed class CardLegendWords : Component
{
    [Layout] readonly RarityPlate rarity = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly ElementMark element = null!;
    [Layout] readonly ConditionMark form = null!;
    [Layout] readonly Text rarityWords = null!, positionWords = null!, elementWords = null!, formWords = null!;
    [Layout] readonly Text breaksWords = null!, awakeningWords = null!, useWords = null!;

    public void Show(ICharacter girl, bool withForm, bool withElement, string use)
    {
        // The caller has to make sure that the card has a CharacterMaster, as CardLegend does.
        var card = girl.CharacterMaster!;
        rarity.Rarity = card.Rarity;
        bool canBecomeUR = CharacterThumbnailBasis.CanBecomeUR(girl);
        // The chance to become UR goes before an awakening that is already done. With neither, the
        // line is hidden.
        Tell(rarityWords, canBecomeUR || girl.IsAwaked(), Localize.I.Get(canBecomeUR ? "CardLegendCanBecomeUR" : "CardLegendAwakened"));
        position.Position = card.MarkedPosition;
        positionWords.Value = Position.GetPositionName(position.Position);
        element.Element = card.Element;
        Tell(elementWords, withElement, Localize.I.Format("CardLegendElement", card.Element.GetAttributeDescription()));
        form.Condition = (Condition)girl.Condition;
        // A normal condition needs no explanation, so its line is hidden even when the card shows
        // the form.
        Tell(formWords, withForm && form.Condition != Condition.Normal, ConditionMark.Explain(form.Condition));
        int breaks = girl.Excesses.Count();
        Tell(breaksWords, breaks > 0, Localize.I.Format("CardLegendBreaks", breaks));
        Tell(awakeningWords, girl.IsAbleToAwake(), Localize.I.Get("CardLegendAwakening"));
        Tell(useWords, use != "", use);
    }

    static void Tell(Text words, bool isSeen, string value) => (words.Value, words.Object.Parent!.Active) = (value, isSeen);
}
