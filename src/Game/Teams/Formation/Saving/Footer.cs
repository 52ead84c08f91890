using System.Collections;
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Helper;
using Quorvin.Scene.OrderFormation.Logic;
using R3;

namespace Quorvin.Scene.OrderFormation.UI;

/// Lets the game propose a line-up, and stores the one that is shown.
public sealed class Footer : Component
{
    [Layout] readonly Button orderSaveToSlotButton = null!, orderAutoFormationButton = null!, orderConfirmButton = null!;

    [Layout] public OrderSaveAnimation OrderSaveAnimation { get; private set; } = null!;

    public SceneObject OrderAutoFormationButton => orderAutoFormationButton.Object;
    public SceneObject OrderConfirmButton => orderConfirmButton.Object;

    protected override void OnCreated()
    {
        orderSaveToSlotButton.OnOneClick(() => OrderSetScene.ChangeScene(SceneOption.Additive));
        orderAutoFormationButton.OnOneClick(ProcessAutoFormation);
        orderConfirmButton.OnOneClick(ProcessConfirmOrder);
    }

    public void ProcessAutoFormation() =>
        OrderRecommendDialog.OpenAsObservable().Where(kind => kind != OrderRecommendEnum.None).Subscribe(kind => Run(AutoFormationRoutine(kind)));

    public void ProcessConfirmOrder()
    {
        var starters = Context.EditingOrder.GetStartingMembers();
        if (FormationValidator.IsValidStartingMembers(starters) && FormationValidator.IsValidPitcherInStartingMember(starters)) Run(RequestHelper.RequestSaveOrder(saved =>
        {
            if (!saved) return;
            Context.NotifyOriginOrderChanged();
            OrderSaveAnimation.StartAnimation(Localize.I.Get("OrderSaveDefault"));
            OrderFormationScene.CurrentInstance?.CelebrateRank();
        }));
        else ErrorDialogHelper.OpenSaveErrorNotFillErrorDialog();
    }

    IEnumerator AutoFormationRoutine(OrderRecommendEnum recommend)
    {
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None))
        {
            List<TeamCharacter> cells = [];
            yield return AutoFormation.CalculateRecommendedOrder(recommend, result => cells = result);
            ulong captain = cells.Exists(cell => cell.id == Context.EditingCaptainId) ? Context.EditingCaptainId : MyOrder.ChooseCaptain(cells);
            Context.SetEditingOrder(cells, captain);
        }
        OrderFormationScene.CurrentInstance?.ReloadAllActiveViews();
    }
}
