/*
 * Shows what a sale of the given materials would bring and carries it out on confirmation. Show
 * keeps the materials and the callback in fields, and the submit button bound in Load reads them
 * when pressed, so it sells what was shown last. CharacterSellResultDialog.Sell receives an action
 * that closes this dialog before it calls submitCallback.
 */
namespace Quorvin.Scene;

/// Offers to sell all cards that have no other use.
public sealed class CharacterAutoSellConfirmDialog : DialogBase<CharacterAutoSellConfirmDialog, CharacterAutoSellConfirmDialog.Argument>
{
    public sealed class Argument
    {
        public List<CharacterMaterial> sellMaterials = [];

        /// Runs when the request has ended, whether it succeeded or not.
        public Action? submitCallback;
    }

    [Layout] readonly Button cancelButton = null!, submitButton = null!;
    [Layout] readonly List<CharacterListItemSquareWithAmount> icons = [];
    [Layout] readonly Text clubBudgetText = null!, pocketMoneyText = null!;

    List<CharacterMaterial> sellMaterials = [];
    Action? submitCallback;

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        // The first list stays empty, as only materials are sold here.
        submitButton.OnOneClick(() => CharacterSellResultDialog.Sell(new([], CharacterMaterialParam.Of(sellMaterials)), Leaving.SellThings, () =>
        {
            Close();
            submitCallback?.Invoke();
        }));
    }

    public override void Show(Argument argument)
    {
        (sellMaterials, submitCallback) = (argument.sellMaterials, argument.submitCallback);
        icons.Fill(sellMaterials, (icon, material) =>
        {
            icon.SetCharacter(material);
            icon.SetAmount(material.amount);
        });
        clubBudgetText.Value = $"{CharacterSellPrices.GetClubBudget(sellMaterials):N0}";
        pocketMoneyText.Value = $"{CharacterSellPrices.GetPocketMoney(sellMaterials):N0}";
    }
}
