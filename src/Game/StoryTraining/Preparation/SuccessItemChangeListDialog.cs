/*
 * Shows the reset message at once, but builds the rows only when the request succeeds, since they
 * are read from the player's data after the answer. Without success the list gets no rows.
 */
using Quorvin.Success;
using Quorvin.Success.SkillSelection;
using R3;

namespace Quorvin.Dialog;

/// The items that a story's points can be exchanged for, with the amounts left this week.
public sealed class SuccessItemChangeListDialog : DialogBase<SuccessItemChangeListDialog, int, Unit>
{
    [Layout] readonly SceneObject originItem = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly Text resetMessage = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show(int storyId)
    {
        resetMessage.Value = SuccessItemExchangeDialog.WeeklyReset();
        NetworkManager.I.Connect(new(new SuccessExchangeableItemTask())
        {
            OnSuccess = () =>
            {
                // False sorts before true, so items with an exchangeableCount of 0 go to the end,
                // while the others keep their order.
                foreach (var item in Player.SuccessPointExchangeItem.GetByStoryId(storyId).OrderBy(item => item.exchangeableCount == 0))
                {
                    var part = originItem.Copy<ItemExchangePart>(list.Content!.Object);
                    part.Setup(new UserExchangeableItem(item));
                    part.Renew(new UserExchangeableItem(item).ToExchangeResource(1));
                }
            },
        });
    }
}
