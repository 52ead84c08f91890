namespace Quorvin.Dialog;

/// Refills the stamina and shows the result.
static class ActRecoveryRequest
{
    /// The id is that of the table of recovery items.
    public const int DrinkItemId = 901;

    public static int Drinks => Player.Item.Data?.GetItemAmount(ItemType.RecoverItem, DrinkItemId) ?? 0;

    static bool IsFull => Player.User.User is { } user && user.CurrentAct >= user.actMax;

    /// Checks that the player doesn't pay for stamina that she doesn't need.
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
