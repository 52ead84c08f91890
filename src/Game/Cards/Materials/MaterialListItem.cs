using Quorvin.Scene.Stair;

namespace Quorvin.Scene;

/// One kind of material, and how many of it are chosen.
public sealed class MaterialListItem : Component
{
    const int MaxSelectCount = 999;

    [Layout] readonly CharacterListItem itemIcon = null!;
    [Layout] readonly ValueChangeButton upArrow = null!, downArrow = null!;
    [Layout] readonly SceneObject stepper = null!, selectEffect = null!;
    [Layout] readonly Text selectAmountText = null!, possessionAmountText = null!, materialName = null!, worthText = null!, selectedTypeCountText = null!;

    Action<MaterialListItem>? onAmountChange;
    Character? baseCharacter;
    int selectAmount;

    public CharacterMaterial MaterialData { get; private set; } = null!;

    /// Ten kinds are chosen, so no other one can be.
    public bool IsMaxSelected { get; set; }

    /// A part of the stack, as large as what is chosen.
    public CharacterMaterial MaterialDataSelectAmount => new() { id = MaterialData.id, characterId = MaterialData.characterId, amount = selectAmount };

    public int SelectAmount
    {
        get => selectAmount;
        set
        {
            selectAmount = Math.Clamp(value, 0, Math.Min(MaterialData.amount, MaxSelectCount));
            selectAmountText.Value = $"{selectAmount}";
            selectEffect.Active = selectAmount > 0;
            onAmountChange?.Invoke(this);
            ShowArrows();
        }
    }

    protected override void OnCreated()
    {
        upArrow.Push = () =>
        {
            if (upArrow.Interactable && (selectAmount > 0 || !IsMaxSelected)) SelectAmount++;
        };
        downArrow.Push = () => SelectAmount--;
        itemIcon.SetDetailJumpEnable(true);
        itemIcon.DetailTabMode = CharacterDetailDialog.TabMode.Status;
    }

    /// <param name="onNodeChange">The player has changed the amount.</param>
    /// <param name="levelUpBaseCharacter">For whom it would be used up, or nobody.</param>
    public void SetData(CharacterMaterial material, bool canSelect, Action<MaterialListItem> onNodeChange, Character? levelUpBaseCharacter)
    {
        (MaterialData, baseCharacter, onAmountChange) = (material, levelUpBaseCharacter, null);
        possessionAmountText.Value = material.amount.UpTo(MaxSelectCount);
        itemIcon.SetCharacter(material, skinOn: true);
        if (levelUpBaseCharacter != null)
            itemIcon.SetMaterialLevelUpBonusIndication(CharacterLevelupExtensions.GetLevelupBonus(material, levelUpBaseCharacter));
        materialName.Value = material.CharacterMaster!.asKnownAs;
        worthText.Value = material.CharacterMaster is { combineStuffCharacter: 0, sellPriceClubBudget: var price } ? $"{price:N0}"
            : Localize.I.Format("MaterialExp", $"{(levelUpBaseCharacter == null ? material.CharacterMaster.baseCombineExp
                : CharacterLevelupExtensions.GetLevelupExp(material, levelUpBaseCharacter, Player.LevelupCampaign.Data?.levelupCampaign)):N0}");
        stepper.Active = canSelect;
        SelectAmount = 0;
        onAmountChange = onNodeChange;
    }

    public void SetSelectCount(int count) => selectedTypeCountText.Value = $"{count}";

    public void ShowArrows()
    {
        downArrow.Interactable = selectAmount > 0;
        upArrow.Interactable = selectAmount < Math.Min(MaterialData.amount, MaxSelectCount) && (selectAmount > 0 || !IsMaxSelected)
            && (baseCharacter == null || IsValidForLevelUp());
    }

    /// She would still get something out of it.
    public bool IsValidForLevelUp() => baseCharacter is { } target && MaterialData.CharacterMaster?.combineStuffCharacter switch
    {
        1 => !target.IsMaxLevel(),
        2 or 3 => !target.IsMaxPotential() && target.Potential.ContainsLevelup(MaterialData.Potential, target.IsPitcher()),
        4 => CharacterLevelupExtensions.IsPossibleExcesses(MaterialData, target),
        _ => false,
    };
}
