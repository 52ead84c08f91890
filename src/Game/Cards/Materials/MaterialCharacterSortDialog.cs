/*
 * Lets the player hide materials by rarity and element, with one toggle for each value. Show turns
 * the hidden sets of the order into toggle states, and Apply turns the toggles that are off into
 * new hidden sets, saves them in the same order object and answers with it. The order stays
 * untouched until Apply, so cancelling keeps the earlier choice.
 */
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Dialog;

/// Chooses which materials the list shows. Answers after the choice is saved.
public sealed class MaterialCharacterSortDialog : DialogBase<MaterialCharacterSortDialog, MaterialItemListOrder, MaterialItemListOrder>
{
    [Layout] readonly Toggle filterN = null!, filterR = null!, filterSR = null!, filterSSR = null!;
    [Layout] readonly Toggle filterFlower = null!, filterButterfly = null!, filterWind = null!, filterMoon = null!;
    [Layout] readonly Button cancelButton = null!, applyButton = null!, resetButton = null!;

    MaterialItemListOrder order = null!;

    /// <summary>
    /// Built on first access, because the toggles are the keys and are still null while field
    /// initializers run.
    /// </summary>
    Dictionary<Toggle, RarityEnum> Rarities => field ??= new()
    {
        [filterN] = RarityEnum.N, [filterR] = RarityEnum.R, [filterSR] = RarityEnum.SR, [filterSSR] = RarityEnum.SSR,
    };

    Dictionary<Toggle, Element> Elements => field ??= new()
    {
        [filterFlower] = Element.Flower, [filterButterfly] = Element.Butterfly, [filterWind] = Element.Wind, [filterMoon] = Element.Moon,
    };

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        applyButton.OnOneClick(Apply);
        resetButton.OnOneClick(() =>
        {
            // All on means nothing hidden. This moves the toggles only; Apply has to follow to
            // save it.
            foreach (var toggle in Rarities.Keys.Concat(Elements.Keys)) toggle.IsOn = true;
        });
    }

    public override void Show(MaterialItemListOrder argument)
    {
        order = argument;
        foreach (var (toggle, rarity) in Rarities) toggle.IsOn = !order.HiddenRarities.Contains(rarity);
        foreach (var (toggle, element) in Elements) toggle.IsOn = !order.HiddenElements.Contains(element);
    }

    void Apply()
    {
        order.Save([.. Rarities.Where(filter => !filter.Key.IsOn).Select(filter => filter.Value)],
            [.. Elements.Where(filter => !filter.Key.IsOn).Select(filter => filter.Value)]);
        Close(order);
    }
}
