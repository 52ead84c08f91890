/*
 * Shows what a sale of materials would bring, and starts it when the player confirms. Show fills
 * the grid, the totals and the warning from its argument and stores that argument. The submit
 * handler set up in Load reads the stored argument only when pressed, so it sells what the latest
 * Show displayed.
 */
namespace Quorvin.Scene;

/// Asks whether these amounts of materials may be sold.
public sealed class MaterialCharacterSellConfirmDialog : DialogBase<MaterialCharacterSellConfirmDialog, MaterialCharacterSellConfirmDialog.Argument>
{
    /// <param name="Materials">With the amounts to sell.</param>
    public sealed record Argument(List<CharacterMaterial> Materials, Action OnDoneSell);

    const int MaxVisibleSellCount = 9999;

    [Layout] readonly Button cancelButton = null!, submitButton = null!;
    [Layout] readonly GridViewController materialGridView = null!;
    [Layout] readonly SceneObject materialIcon = null!, warningText = null!;
    [Layout] readonly Text selectedNumText = null!, clubBudgetText = null!, pocketMoneyText = null!;

    Argument arg = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        submitButton.OnOneClick(() =>
            CharacterSellResultDialog.Sell(new([], CharacterMaterialParam.Of(arg.Materials)), Leaving.SellThings, Close, arg.OnDoneSell));
    }

    public override void Show(Argument argument)
    {
        arg = argument;
        // One stack above N is enough for the warning; an empty list gives none.
        warningText.Active = argument.Materials.Exists(stack => stack.Rarity > RarityEnum.N);
        // Otherwise a second Show would add its stacks after those of the first.
        materialGridView.DeleteAllNode();
        foreach (var stack in argument.Materials)
        {
            var shown = materialIcon.Copy<CharacterListItemSquareWithAmount>();
            shown.SetCharacter(stack);
            shown.SetAmount(stack.amount);
            materialGridView.AddNode(shown.Object);
        }
        int count = argument.Materials.Sum(stack => stack.amount);
        // The limit concerns this text only. The sale and both proceeds use the full amounts.
        selectedNumText.Value = count.UpTo(MaxVisibleSellCount);
        clubBudgetText.Value = $"{CharacterSellPrices.GetClubBudget(argument.Materials):N0}";
        pocketMoneyText.Value = $"{CharacterSellPrices.GetPocketMoney(argument.Materials):N0}";
    }
}
