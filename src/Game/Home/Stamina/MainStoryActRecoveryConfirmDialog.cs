/*
 * Offers three ways on: a drink is sent through ActRecoveryRequest directly, gems need a second
 * confirmation first, and a lack of gems leads to the purchase. Show decides from the player's
 * drinks and gems which of them are open to her.
 */
namespace Quorvin.Dialog;

/// Offers to refill the stamina with a drink or gems.
public sealed class MainStoryActRecoveryConfirmDialog : DialogBase<MainStoryActRecoveryConfirmDialog, ActRecoveryOption?>
{
    [Layout] readonly Text staminaCountText = null!, starCountText = null!, useStarText = null!;
    [Layout] readonly SceneObject normalBodyText = null!, shortageBodyText = null!;
    [Layout] readonly TomorrowNote tomorrow = null!;
    [Layout] readonly Button cancelButton = null!, useStaminaButton = null!, useStarButton = null!, purchaseStarButton = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        useStaminaButton.OnOneClick(() =>
        {
            // When the stamina is full, IsNeeded has already opened a dialog that says so, and
            // this one just closes. Otherwise Send closes it once the answer is there.
            if (ActRecoveryRequest.IsNeeded()) ActRecoveryRequest.Send(UserRecoveryActTask.ResourceType.RecoverItem, Close);
            else Close();
        });
        useStarButton.OnOneClick(() =>
        {
            // Nothing is spent yet: the confirmation sends the request itself, so this dialog can
            // close right away.
            if (ActRecoveryRequest.IsNeeded()) ActRecoveryStarConfirmDialog.Open();
            Close();
        });
        purchaseStarButton.OnOneClick(() =>
        {
            StarTexts.Buy();
            Close();
        });
    }

    /// Null means that the player doesn't have enough stamina.
    public override void Show(ActRecoveryOption? option)
    {
        if (Player.User.User is not { } user)
        {
            Log.Error("There is no player whose stamina could recover");
            return;
        }
        int price = SharedConstants.I.user.starForRecoverAct;
        // One drink, or gems equal to the price, is enough. For the body text below, a null option
        // counts like shortage mode; only an explicit false shows the normal text.
        var (drink, stars) = (ActRecoveryRequest.Drinks > 0, user.Star >= price);
        (shortageBodyText.Active, normalBodyText.Active) = (option?.IsShortageMode != false, option?.IsShortageMode == false);
        staminaCountText.Value = $"{ActRecoveryRequest.Drinks}";
        starCountText.Value = StarTexts.Of(user.Star);
        useStarText.Value = Localize.I.Format("ActRecoveryUseStar", price);
        // The drink button is given the reason why it can't be used, whereas the gem buttons take
        // each other's place.
        useStaminaButton.OpenUnless(drink ? null : "ActRecoveryNoDrink");
        (useStarButton.Object.Active, purchaseStarButton.Object.Active) = (stars, !stars);
        tomorrow.Show();
    }
}
