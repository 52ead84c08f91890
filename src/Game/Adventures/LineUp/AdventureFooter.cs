/*
 * Sends the edited line-up to the server and takes the stored one back into the draft. The confirm
 * button and OrivelleAdventureOrderScene both go through Save, each with its own action for
 * afterwards.
 */
using Quorvin.Adventure;
using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Scene.OrivelleAdventure.Order.UI;

/// Saves the company's line-up and lets the player choose another captain.
public sealed class AdventureFooter : Component
{
    static readonly ViewInformation CaptainInformation = new(ViewType.CaptainSetting, ViewType.TeamEvaluation);

    [Layout] readonly Button orderConfirmButton = null!, captainButton = null!;
    [Layout] readonly OrderSaveAnimation orderSaveAnimation = null!;

    protected override void OnCreated()
    {
        orderConfirmButton.OnOneClick(ProcessConfirmOrder);
        captainButton.OnOneClick(() => this.LineUpScreen?.ChangeView(CaptainInformation, storeInfoForBack: true));
    }

    public void ProcessConfirmOrder() => Save(() =>
    {
        this.Draft.NotifyOriginOrderChanged();
        orderSaveAnimation.StartAnimation(Localize.I.Get("OrderSaveDefault"));
    });

    public void Save(Action saved)
    {
        var task = new AdventureOrderUpdateTask(AdventureOrder.CreateWithoutEmpty(this.Draft.EditingOrder, this.Draft.EditingCaptainId).ToInfoList());
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                // SetOrder has to come first, because the order is read back from the manager
                // below. The draft thus ends up with what was stored, not with what was sent.
                AdventureManager.I.SetOrder(task.Response!.orderCharacters);
                var stored = AdventureManager.I.AdventureOrder;
                this.Draft.ReplaceNewOrder(stored.OrderCharacters, stored.CaptainId);
                // Runs last, when the draft already holds the stored order, and only after a
                // successful request.
                saved();
            },
        });
    }
}
