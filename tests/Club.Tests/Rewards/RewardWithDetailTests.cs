/*
 * Checks which rewards the detail dialog shows, in what order, and what text belongs to them. The
 * test fills two static master tables, opens the dialog with repeated and unsorted rewards, and
 * reads the icon buttons back after a second. The tables outlive the test, so Dispose empties them
 * before another test can meet this coupon and lunch.
 */
using Quorvin.Model.Master;

namespace Quorvin;

public sealed class RewardWithDetailTests : IDisposable
{
    public void Dispose()
    {
        Master.AdventureSupportEffect.Clear();
        Master.ItemAdventureSupport.Clear();
    }

    [Fact]
    public void Rewards_are_shown_once_by_their_ids_and_say_what_outlasts_the_journey()
    {
        using var game = new ScreenGame();
        game.Go(() => FieldScene.ChangeScene("f"));
        Master.AdventureSupportEffect.ObjectList =
            [new() { id = 1, type = "Adventure::Effect::ScoutDiscount" }, new() { id = 2, type = "Adventure::Effect::TreasureBox" }];
        Master.ItemAdventureSupport.ObjectList =
        [
            new ItemAdventureSupport { id = 3, title = "Coupon", description = "Half the price.", adventureSupportEffectId = 1 },
            new ItemAdventureSupport { id = 12, title = "Lunch", description = "From the station.", adventureSupportEffectId = 2 },
        ];

        RewardWithDetailDialog.Open([new("Item::AdventureSupport", 12, 1), new("PointResource::Star", 1, 5), new("Item::AdventureSupport", 3, 1),
            new("PointResource::Star", 1, 10), new("Adventure::Point", 0, 4)]);
        game.Host.Seconds(1);
        var buttons = DialogManager.FrontDialog!.Object.AllInChildren<GiftableObjectIconButton>();
        // Stars with the same id merge, 5 + 10 = 15, while the support items 12 and 3 stay apart.
        // Item 3 now stands before item 12, although it was passed later.
        Assert.Equal([("Adventure::Point", 4), ("PointResource::Star", 15), ("Item::AdventureSupport", 1), ("Item::AdventureSupport", 1)],
            buttons.Select(button => (button.Reward!.giftableType, button.Reward.amount)));
        Assert.Equal([false, true, false, true], buttons.Select(button => button.Object.Find("rewardLabel")!.Active));
        Assert.Equal([true, false, false, false], buttons.Select(button => button.Object.Find("selectedFrame")!.Active));

        // The extra sentence follows the treasure box effect; the discount coupon keeps its plain
        // description.
        var (kept, left) = (Localize.I.Get("OrivelleAdventureSupportItemReward"), "Half the price.");
        Assert.Equal(("Coupon", left), RewardWithDetailView.GetTitleAndDescription(buttons[2].Reward!));
        Assert.Equal(("Lunch", "From the station." + kept), RewardWithDetailView.GetTitleAndDescription(buttons[3].Reward!));
    }
}
