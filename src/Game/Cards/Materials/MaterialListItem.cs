/*
 * Shows one stack of materials with arrows for choosing how many of it to use. SetData binds the
 * stack and has to run before an amount is set, since the limits come from it. Changes by the
 * arrows or by other code go through the SelectAmount setter, which clamps the amount, shows it,
 * reports it and updates the arrows. IsMaxSelected is set from outside and shows on the arrows
 * only when ShowArrows runs again.
 */
using Quorvin.Scene.Stair;

namespace Quorvin.Scene;

/// One kind of material, and the chosen amount of it.
public sealed class MaterialListItem : Component
{
    const int MaxSelectCount = 999;

    [Layout] readonly CharacterListItem itemIcon = null!;
    [Layout] readonly ValueChangeButton upArrow = null!, downArrow = null!;
    [Layout] readonly SceneObject stepper = null!, selectEffect = null!;
    [Layout] readonly Text selectAmountText = null!, possessionAmountText = null!, worthText = null!;
    [Layout] readonly Text? materialName, selectedTypeCountText;
    [Layout] readonly ElementMark? sameElement;

    /// <summary>
    /// Null while SetData fills the item, so that only later changes are reported.
    /// </summary>
    Action<MaterialListItem>? onAmountChange;
    Character? baseCharacter;
    int selectAmount;

    public CharacterMaterial MaterialData { get; private set; } = null!;

    /// Ten kinds are chosen already, so this one can't be.
    public bool IsMaxSelected { get; set; }

    /// The chosen part of the stack.
    public CharacterMaterial MaterialDataSelectAmount => new() { id = MaterialData.id, characterId = MaterialData.characterId, amount = selectAmount };

    public int SelectAmount
    {
        get => selectAmount;
        set
        {
            // With 3 owned, a request for 5 becomes 3; with 1500 owned, the most is 999.
            selectAmount = Math.Clamp(value, 0, Math.Min(MaterialData.amount, MaxSelectCount));
            selectAmountText.Value = $"{selectAmount:N0}";
            selectEffect.Active = selectAmount > 0;
            onAmountChange?.Invoke(this);
            // Comes after the callback, which may have changed IsMaxSelected.
            ShowArrows();
        }
    }

    protected override void OnCreated()
    {
        upArrow.Push = () =>
        {
            // At the limit of kinds, a stack that is already chosen may still grow; only the step
            // from 0 to 1 is refused.
            if (upArrow.Interactable && (selectAmount > 0 || !IsMaxSelected)) SelectAmount++;
        };
        // Needs no check, as the setter stops at 0.
        downArrow.Push = () => SelectAmount--;
        itemIcon.EnableDetailJump();
        itemIcon.DetailTabMode = CharacterDetailDialog.TabMode.Status;
    }

    /// <param name="onNodeChange">Runs when the player has changed the amount.</param>
    /// <param name="levelUpBaseCharacter">The card that would use it up, if any.</param>
    public void SetData(CharacterMaterial material, bool canSelect, Action<MaterialListItem> onNodeChange,
        Character? levelUpBaseCharacter = null, int chosen = 0)
    {
        (MaterialData, baseCharacter, onAmountChange) = (material, levelUpBaseCharacter, null);
        possessionAmountText.Value = material.amount.UpTo(MaxSelectCount);
        itemIcon.SetCharacter(material, skinOn: true);
        materialName?.Value = material.CharacterMaster!.asKnownAs;
        itemIcon.Get<Hint>()?.Words = $"{material.CharacterMaster!.asKnownAs}\n{ItemDetailPopupDialog.UseOf(material.CharacterMaster)}";
        worthText.Value = WorthOf(material.CharacterMaster!);
        TellElement(material.CharacterMaster!);
        stepper.Active = canSelect;
        // Goes through the setter to refresh the text, effect and arrows while the callback is
        // still null.
        SelectAmount = chosen;
        onAmountChange = onNodeChange;
    }

    // Shows that the material is worth more to her than others of its kind.
    void TellElement(Model.Master.Character card)
    {
        bool helpsMore = card.SupplyKind == SupplyKind.Levels && card.element == baseCharacter?.CharacterMaster?.element;
        // Appends to the hint, so SetData has to assign the hint's words before it calls
        // TellElement.
        if (helpsMore) itemIcon.Get<Hint>()?.Words += $"\n{Localize.I.Format("MaterialOwnElement", SharedConstants.I.character.combine.sameElementExpBonus)}";
        if (sameElement == null) return;
        (sameElement.Object.Active, sameElement.Element) = (helpsMore, (Model.Enum.Element)card.element);
    }

    /// <summary>
    /// The order of the cases matters: materials for sale show their price even with a base
    /// character, and without one the others show their basic experience. Only then does the kind
    /// decide.
    /// </summary>
    string WorthOf(Model.Master.Character card) => (card.SupplyKind, baseCharacter) switch
    {
        (SupplyKind.None, _) => Localize.I.Format("MaterialBudget", $"{card.sellPriceClubBudget:N0}"),
        (_, null) => Localize.I.Format("MaterialExp", $"{card.baseCombineExp:N0}"),
        (SupplyKind.Levels, { } girl) => Localize.I.Format("MaterialExp",
            $"{CharacterLevelupExtensions.GetLevelupExp(MaterialData, girl, Player.LevelupCampaign.Data?.levelupCampaign):N0}"),
        (SupplyKind.Limits, _) => Localize.I.Get("MaterialBreak"),
        _ => card.asKnownAs,        // every material gives at least experience
    };

    public void SetSelectCount(int count) => selectedTypeCountText?.Value = $"{count}";

    public void ShowArrows()
    {
        downArrow.Interactable = selectAmount > 0;
        upArrow.OpenUnless(selectAmount == 0 && IsMaxSelected ? "MaterialMostKinds" : null, Training.MostStacks);
        // Narrows the state that OpenUnless has left, so a button closed there isn't opened again
        // by a stack with some left.
        upArrow.Interactable &= selectAmount < Math.Min(MaterialData.amount, MaxSelectCount);
    }
}
