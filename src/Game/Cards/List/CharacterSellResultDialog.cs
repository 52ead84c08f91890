/*
 * Sends a sale and then shows what it brought in. The static Sell notes the balances, connects,
 * and on success compares them with the new ones to get the gains it passes to Open. Show displays
 * them, and closing by button or back key runs the caller's callback.
 */
using Quorvin.PlayProfileVoice;

namespace Quorvin.Scene;

/// Shows the proceeds of a sale.
public sealed class CharacterSellResultDialog : DialogBase<CharacterSellResultDialog, CharacterSellResultDialog.CharacterSellResultDialogData>
{
    public sealed class CharacterSellResultDialogData
    {
        public ulong addTeamMoney, addPersonalMoney, teamMoney, personalMoney;
        public Action? onCloseDialog;

        public Leaving leaving;
    }

    /// <summary>
    /// Starts as an empty object, so OnBackEvent finds no callback rather than a null object before
    /// Show has run.
    /// </summary>
    CharacterSellResultDialogData argData = new();

    [Layout] readonly Text titleText = null!, message = null!, teamMoneyText = null!, personalMoneyText = null!;
    [Layout] readonly Button closeButton = null!;

    /// Sends the sale, closes the dialog that asked for it, and opens this one.
    /// <param name="onCloseDialog">Runs when the player closes the result.</param>
    /// <param name="handlingErrorCodes">Refusals after which the player stays on the same screen.</param>
    public static void Sell(CharactersSellTask sale, Leaving leaving, Action close, Action? onCloseDialog = null, List<Reason>? handlingErrorCodes = null)
    {
        // Has to be read before the request, since the gain is the balance after it minus this
        // one. With 1,300 before and 1,500 after, the gain is 200.
        var (budget, pocketMoney) = Money;
        NetworkManager.I.Connect(new(TrustDeepening.ReplaceBefore(sale.Cards, sale, new UserTask()))
        {
            OnSuccess = () =>
            {
                HomeCharacterVoiceSettings.Update();    // the girl on the home screen may have changed
                // The asking dialog goes away before the result opens, and on an error before the
                // error dialog does.
                close();
                var (newBudget, newPocketMoney) = Money;
                Open(new()
                {
                    addTeamMoney = newBudget - budget,
                    addPersonalMoney = newPocketMoney - pocketMoney,
                    teamMoney = newBudget,
                    personalMoney = newPocketMoney,
                    onCloseDialog = onCloseDialog,
                    leaving = leaving,
                });
            },
            OnError = error =>
            {
                close();
                NetworkManager.ShowApiErrorDialog(error, handlingErrorCodes);
            },
        });
    }

    /// <summary>
    /// Both amounts are 0 while no user is loaded.
    /// </summary>
    static (ulong, ulong) Money => Player.User.User is { } user ? (user.clubBudget, user.pocketMoney) : default;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show(CharacterSellResultDialogData data)
    {
        argData = data;
        // Spares and players share one title, but the message below has its own text for each
        // kind, such as SellSparesResultBody.
        titleText.Value = Localize.I.Get(data.leaving == Leaving.SellThings ? "SellThingsResultTitle" : "SellResultTitle");
        message.Value = Localize.I.Get($"{data.leaving}ResultBody");
        teamMoneyText.Value = Grown(data.teamMoney, data.addTeamMoney);
        personalMoneyText.Value = Grown(data.personalMoney, data.addPersonalMoney);
    }

    /// <summary>
    /// Shows the old balance followed by the gain: 1500 now with a gain of 200 becomes 1,300 +200
    /// where commas group thousands.
    /// </summary>
    static string Grown(ulong now, ulong gain) => $"{now - gain:N0}<color=#ed368c> +{gain:N0}</color>";

    protected override void OnBackEvent()
    {
        // The callback runs while this dialog is still open; Close follows it.
        argData.onCloseDialog?.Invoke();
        Close();
    }
}
