using System.Collections;
using Quorvin.Success;

namespace Quorvin.Scene;

/// Keeps the line-up, and goes off with it.
public sealed partial class SuccessOrderCompositionScene
{
    IEnumerator ShowBanner(string words)
    {
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        bannerText.Value = words;
        banner.Active = true;
        yield return Wait.Seconds(BannerTime);
        banner.Active = false;
    }

    // What has changed is kept. Only with gaps the player has to say whether she wants to go.
    void KeepOrder(Action go)
    {
        if (currentOrder == null || currentOrder.ToSuccessOrder().IsEqual(Player.SuccessOrder.GetOrderByStoryId(currentOrder.StoryId))) go();
        else if (currentOrder.IsFull && currentOrder.ToSuccessOrder().MeetsConditions) RunStart.Save(currentOrder, go);
        else OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("OrderCompositionConfirmTitle"),
            description = Localize.I.Get("OrderCompositionBackBody"),
            okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("OrderCompositionBackOk")),
        }, yes =>
        {
            if (yes) go();
        });
    }
}
