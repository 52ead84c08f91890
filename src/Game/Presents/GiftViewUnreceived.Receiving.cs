/*
 * Claims presents and leads the player through the result. Receive checks the dates and sends one
 * request; on success Present runs as a coroutine, showing one dialog after another, and each step
 * waits for the one before. Meet plays the introductions and can be used without Present.
 */
using System.Collections;
using Quorvin.Dirarorev.Data;
using R3;

namespace Quorvin.Scene;

/// Claims presents with one request, then shows the result: photos are unwrapped, new girls
/// introduce themselves, the rewards are listed, and those without room are named.
public sealed partial class GiftViewUnreceived
{
    const float BetweenMeetings = 1;

    void Receive(List<Model.Gift> gifts)
    {
        // Only a batch in which everything has expired is refused; a mixed one is sent whole. An
        // empty list passes this test too, so it sends no request.
        if (gifts.TrueForAll(gift => gift.MaxLimitDate < TimeManager.Now))
        {
            DialogUtil.ShowRefusal(Localize.I.Get("Error"), Localize.I.Get("GiftExpiredItemNotice"), Enter);
            return;
        }
        // Set before the request, so that it already holds when the answer arrives. A failed
        // request has nothing to animate and clears it again.
        Counters.IsGetAfterAnimation = true;
        NetworkManager.I.Connect(new(new GiftReceiveNotifyTask(gifts.Select(gift => gift.id)))
        {
            OnSuccess = () => Run(Present(Player.GiftReceiveNotifyResponse.Data!)),
            OnError = error =>
            {
                Counters.IsGetAfterAnimation = false;
                NetworkManager.ShowApiErrorDialog(error);
            },
        });
    }

    IEnumerator Present(PlayerGiftReceiveNotifyResponse response)
    {
        var photos = Player.MemorialPhoto.GetPhotosWithDiffAmount(response.memorialPhotos);
        var meetings = response.Take();
        RebuildPageList();
        if (photos.Count > 0) yield return LootBoxConversionDialog.Ask(photos);
        if (meetings.Count > 0) yield return Meet(meetings);
        // The photos were already shown when they were unwrapped.
        var received = (response.receivedGifts ?? []).FindAll(gift => !GiftableTypeHelper.IsMemorialPhoto(gift.giftableType));
        var left = response.unreceivedGifts ?? [];
        bool girlsLeft = left.Exists(gift => GiftableTypeHelper.IsCharacter(gift.giftableType));
        GiftableReward[] rewards = [.. received.Select(gift => new GiftableReward(gift))];
        // True once the reward dialog has quoted a message. If items were left, that message was
        // the one about capacity, so no second dialog repeats it.
        bool told = false;
        if (rewards.Length > 0)
        {
            var dialog = MissionRewardDialog.Open(rewards)!;
            // The player may not have read the messages in the box, so they are shown here.
            told = dialog.Quote(left.Count > 0 && !girlsLeft ? [Localize.I.Get("GiftErrorMessageBulkItemCapacity")]
                : BroughtDarumas.WordsOf(response.characters ?? []).Concat(received.Select(gift => gift.description)));
            yield return Wait.For(done => dialog.OnReturnObservable().Subscribe(_ => done()));      // dialogs about single rewards may open above it
        }
        // Comes after the player has closed the reward dialog, and runs even when there are no
        // rewards.
        Counters.Receive(rewards);
        // Girls left behind take precedence over items. If 3 items arrive and 2 items stay, the
        // reward dialog tells it; if nothing arrives, the last dialog does.
        if (girlsLeft) CharacterCapacityWarningDialog.Open(new() { Words = Localize.I.Get(rewards.Length > 0 ? "GiftSomeGirlsLeft" : "GiftGirlLeft") });
        else if (left.Count > 0 && !told)
            DialogUtil.ShowOkDialog(Localize.I.Get("GiftReceivedResult"),
                Localize.I.Get(rewards.Length > 0 ? "GiftErrorMessageBulkItemCapacity" : "GiftErrorMessageItemCapacity"));
    }

    /// With several new girls, the player may skip the introductions.
    public static IEnumerator Meet(List<Model.Master.Episode> meetings)
    {
        // A single girl is introduced without asking. Pass at least one meeting: an empty list
        // would bring up the question.
        bool wanted = meetings.Count == 1;
        if (!wanted) yield return OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("GiftAllReceiveCheckNewComerDialogTitle"),
            description = Localize.I.Get("GiftAllReceiveCheckNewComerDialogBody"),
            backKeyEnable = false,
            okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("GiftNewComerPlay")),
            cancelButton = OkCancelDialog.ButtonParameter.Cancel(Localize.I.Get("GiftNewComerSkip")),
        }, yes => wanted = yes);
        if (!wanted) yield break;
        foreach (var meeting in meetings)
        {
            // Each round has its own flag, set by the scene's finish callback. The loop waits for
            // it, so the scenes never overlap.
            bool over = false;
            DirarorevMainScene.ChangeScene(new DirarorevParameter
            {
                File = meeting.scriptName, Label = meeting.startLabel, EnableSkipAll = true, FinishCallback = () => over = true,
            }, SceneOption.Additive);
            while (!over) yield return null;
            // The handler is held for the pause after each meeting, the last one included, and is
            // then released.
            using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None)) yield return Wait.Seconds(BetweenMeetings);
        }
    }
}
