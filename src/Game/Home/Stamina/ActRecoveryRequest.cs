namespace Quorvin.Dialog;

/// Refills the stamina, and says what has come of it.
static class ActRecoveryRequest
{
    /// Its table is that of the recover items.
    public const int DrinkItemId = 901;

    public static int Drinks => Player.Item.Data?.GetItemAmount(ItemType.RecoverItem, DrinkItemId) ?? 0;

    static bool IsFull => Player.User.User is { } user && user.CurrentAct >= user.actMax;

    /// Whoever has enough pays nothing.
    public static bool IsNeeded()
    {
        if (IsFull) ActRecoveryCancelledDialog.Open();
        return !IsFull;
    }

    public static void Send(UserRecoveryActTask.ResourceType price, Action closed) => NetworkManager.I.Connect(new(new UserRecoveryActTask(price, DrinkItemId))
    {
        OnSuccess = () =>
        {
            closed();
            if (IsFull) ActRecoveryResultDialog.Open(price);
            else ActRecoveryCancelledDialog.Open();
        },
        OnError = error =>
        {
            closed();
            if (!error.Shown) ActRecoveryErrorDialog.Open();
        },
    });
}
