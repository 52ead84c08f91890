using System.Collections;
using Quorvin.Dirarorev.Data;
using R3;

namespace Quorvin.Scene;

/// One request, then what came of it: photos are unwrapped, new girls say hello, the sum is shown, and what found no room is named.
public sealed partial class GiftViewUnreceived
{
    const float BetweenMeetings = 1;

    void Receive(List<Model.Gift> gifts)
    {
        if (gifts.TrueForAll(gift => gift.MaxLimitDate < TimeManager.Now))
        {
            DialogUtil.ShowRefusal(Localize.I.Get("Error"), Localize.I.Get("GiftExpiredItemNotice"), Enter);
            return;
        }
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
        // The photos have just been seen.
        var received = (response.receivedGifts ?? []).FindAll(gift => !GiftableTypeHelper.IsMemorialPhoto(gift.giftableType));
        var left = response.unreceivedGifts ?? [];
        bool girlsLeft = left.Exists(gift => GiftableTypeHelper.IsCharacter(gift.giftableType));
        GiftableReward[] rewards = [.. received.Select(gift => new GiftableReward(gift))];
        bool told = false;
        if (rewards.Length > 0)
        {
            var dialog = MissionRewardDialog.Open(rewards)!;
            // The box may have been emptied unread, so the senders' words come along.
            told = dialog.Quote(left.Count > 0 && !girlsLeft ? [Localize.I.Get("GiftErrorMessageBulkItemCapacity")]
                : received.Select(gift => gift.description));
            yield return Wait.For(done => dialog.OnReturnObservable().Subscribe(_ => done()));      // what a reward is may be asked above it
        }
        Counters.Receive(rewards);
        if (girlsLeft) CharacterCapacityWarningDialog.Open(new() { Words = Localize.I.Get(rewards.Length > 0 ? "GiftSomeGirlsLeft" : "GiftGirlLeft") });
        else if (left.Count > 0 && !told)
            DialogUtil.ShowOkDialog(Localize.I.Get("GiftReceivedResult"),
                Localize.I.Get(rewards.Length > 0 ? "GiftErrorMessageBulkItemCapacity" : "GiftErrorMessageItemCapacity"));
    }

    /// Several new girls at once may be too much.
    public static IEnumerator Meet(List<Model.Master.Episode> meetings)
    {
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
            bool over = false;
            DirarorevMainScene.ChangeScene(new DirarorevParameter
            {
                File = meeting.scriptName, Label = meeting.startLabel, EnableSkipAll = true, FinishCallback = () => over = true,
            }, SceneOption.Additive);
            while (!over) yield return null;
            using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None)) yield return Wait.Seconds(BetweenMeetings);
        }
    }
}
