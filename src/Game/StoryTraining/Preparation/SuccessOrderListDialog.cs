/*
 * Lists the player's saved orders by story id. Each row gets two callbacks: one closes the dialog
 * with the row's story as the answer, the other leads to Delete, which asks first, sends the
 * request and has Renew build the list again on success.
 */
using Quorvin.Success;
using R3;

namespace Quorvin.Dialog;

/// All saved line-ups for training stories. Deleting one frees its girls. Answers with the story whose line-up the player wants to change.
public sealed class SuccessOrderListDialog : DialogBase<SuccessOrderListDialog, Unit, UserSuccessStory>
{
    [Layout] readonly SceneObject orderOrigin = null!, warningMessage = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show() => Renew();

    void Renew()
    {
        // Renew also runs after a deletion, when the old rows are still there.
        list.Content!.Object.DestroyChildren();
        var orders = Player.SuccessOrder.Data?.Orders ?? [];
        warningMessage.Active = orders.Count == 0;
        foreach (var order in orders.OrderBy(order => order.StoryId))
        {
            // If the player has no entry for the story, a new one with just the id stands in, so
            // that the order can still be shown and deleted.
            var story = Player.SuccessStory.GetStory(order.StoryId) ?? new UserSuccessStory { storyId = order.StoryId }.Completed();
            orderOrigin.Copy<OrderListOrderItem>(list.Content.Object).Init(order, story, () => Close(story), () => Delete(order, story));
        }
    }

    void Delete(SuccessOrder order, UserSuccessStory story)
    {
        string question = Localize.I.Format("SuccessOrderDeleteDescription", story.title)
            + (order.Expired ? Localize.I.Get("SuccessOrderDeleteExpiredMessage") : "");
        // A refusal is filtered out, so nothing is sent.
        OkCancelDialog.ShowSimpleDialog(Localize.I.Get("SuccessOrderDeleteTitle"), question).Where(yes => yes)
            .Subscribe(_ => NetworkManager.I.Connect(new(new SuccessOrderDeleteTask(order.StoryId)) { OnSuccess = Renew }));
    }
}
