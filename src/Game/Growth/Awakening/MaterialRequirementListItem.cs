using Quorvin.Model;

namespace Quorvin.GUI;

/// A thing that has to be given, with how many of them there are.
public sealed class MaterialRequirementListItem : Component
{
    const int HaveingMaterialMax = 999;

    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text titleText = null!, numText = null!;

    /// What is shown last.
    public MaterialRequirementListItemArgument? Argument { get; private set; }

    public void SetMaterialRequirement(MaterialRequirementListItemArgument? argument)
    {
        Argument = argument;
        Object.Active = argument != null;
        if (argument == null) return;
        icon.SetGiftItem(argument.ItemType, argument.ItemId, 1);
        titleText.Value = Item.GetMasterItem(argument.ItemType, argument.ItemId).title;
        bool enough = argument.CurrentQuantity >= argument.RequiredQuantity;
        string owned = argument.CurrentQuantity > HaveingMaterialMax ? $"{HaveingMaterialMax}+" : $"{argument.CurrentQuantity}";
        numText.Value = $"<color={TextSetting.I.CodeOf(enough ? TextSetting.FontColor.Gray2 : TextSetting.FontColor.Red)}>{owned}</color>/{argument.RequiredQuantity}";
    }

    public void TextActive(bool active) => numText.Object.Active = active;
}
