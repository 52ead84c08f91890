namespace Quorvin.Scene;

/// Shows the proceeds of the chosen materials, and sells them.
public sealed class MaterialSellModeFooter : Component
{
    [Layout] readonly Button confirmButton = null!, clearButton = null!, playerModeButton = null!, sellButton = null!;
    [Layout] readonly Text clubBudgetText = null!, pocketMoneyText = null!, sellCountText = null!;

    List<CharacterMaterial> chosen = [];

    public event Action? OnClear;

    /// The player switches from selling to looking.
    public event Action? OnLook;

    /// The player switches to the members, to sell cards.
    public event Action? OnMembers;

    /// The player has closed the result of the sale.
    public event Action? OnSold;

    protected override void OnCreated()
    {
        clearButton.OnOneClick(() => OnClear?.Invoke());
        playerModeButton.OnOneClick(() => OnMembers?.Invoke());
        sellButton.OnOneClick(() => OnLook?.Invoke());
        confirmButton.OnOneClick(() => MaterialCharacterSellConfirmDialog.Open(new(chosen, () => OnSold?.Invoke())));
    }

    public void Show(List<CharacterMaterial> chosen)
    {
        this.chosen = chosen;
        sellCountText.Value = $"{chosen.Sum(stack => stack.amount):N0}";
        clubBudgetText.Value = $"{CharacterSellPrices.GetClubBudget(chosen):N0}";
        pocketMoneyText.Value = $"{CharacterSellPrices.GetPocketMoney(chosen):N0}";
        foreach (var button in (Button[])[confirmButton, clearButton]) button.OpenUnless(chosen.Count > 0 ? null : "NothingChosenYet");
    }
}
