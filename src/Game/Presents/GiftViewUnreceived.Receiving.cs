using System.Collections;
using System.Numerics;
using Quorvin.Dirarorev.Data;
using R3;

namespace Quorvin.Scene;

/// One request, then what came of it: photos are unwrapped, gems fly, new girls say hello, and the result names what found no room.
public sealed partial class GiftViewUnreceived
{
    const float BetweenMeetings = 1;

    void Receive(List<Model.Gift> gifts, Vector2 from)
    {
        if (gifts.Exists(gift => gift.MaxLimitDate < TimeManager.Now))
        {
            AudioManager.I.PlaySe("se_005");
            DialogUtil.showOkDialog(Localize.I.Get("Error"), Localize.I.Get("GiftExpiredItemNotice"), Enter);
            return;
        }
        Counters.IsGetAfterAnimation = true;
        NetworkManager.I.Connect(new(new GiftReceiveNotifyTask(gifts.Select(gift => gift.id)))
        {
            OnSuccess = () => Run(Present(Player.GiftReceiveNotifyResponse.Data!, from)),
            OnError = error =>
            {
                Counters.IsGetAfterAnimation = false;
                NetworkManager.ShowApiErrorDialog(error);
            },
        });
    }

    // What happens by itself lies under a cover. Photos, stories and questions want to be tapped.
    IEnumerator Present(PlayerGiftReceiveNotifyResponse response, Vector2 from)
    {
        var photos = Player.MemorialPhoto.GetPhotosWithDiffAmount(response.memorialPhotos);
        var meetings = Take(response);
        if (photos.Count > 0) yield return LootBoxConversionDialog.Ask(photos);
        // The photos have just been seen.
        List<GiftableReward> received = [.. (response.receivedGifts ?? []).Select(gift => new GiftableReward(gift))
            .Where(gift => !GiftableTypeHelper.IsMemorialPhoto(gift.giftableType))];
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None))
        {
            bool arrived = false;
            Counters.Receive(received, from, () => arrived = true);
            while (!arrived) yield return null;
        }
        if (meetings.Count > 0) yield return Meet(meetings);
        ShowResultDialog(received, response);
    }

    /// Puts everything among the player's things. Returns the first meetings with new girls.
    List<Model.Master.Episode> Take(PlayerGiftReceiveNotifyResponse response)
    {
        foreach (var gift in response.receivedGifts ?? [])
        {
            Player.GiftUnReceived.Data?.gifts.RemoveAll(held => held.id == gift.id);
            PlayerGiftReceiveNotifyResponse.ReceiveHandledGift(gift);
        }
        if (response.user != null) Player.User.Set(new() { user = response.user });
        var meetings = PlayerGiftReceiveNotifyResponse.ReceiveCharacters(response.characters ?? []);
        PlayerGiftReceiveNotifyResponse.ReceiveMaterials(response.materials ?? []);
        PlayerGiftReceiveNotifyResponse.ReceiveItems(response.items ?? []);
        PlayerGiftReceiveNotifyResponse.ReceiveMemorialPhotos(response.memorialPhotos ?? []);
        RebuildPageList();
        return meetings;
    }

    // Several new girls at once may be too much.
    static IEnumerator Meet(List<Model.Master.Episode> meetings)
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

    // The box may have been emptied unread, so the words come along.
    static void ShowResultDialog(List<GiftableReward> received, PlayerGiftReceiveNotifyResponse response)
    {
        var left = response.unreceivedGifts ?? [];
        if (left.Exists(gift => GiftableTypeHelper.IsCharacter(gift.giftableType)))
            CharacterCapacityWarningDialog.Open(new() { Words = Localize.I.Get(received.Count > 0 ? "GiftSomeGirlsLeft" : "GiftGirlLeft") });
        else if (left.Count > 0)
            DialogUtil.showOkDialog(Localize.I.Get("GiftReceivedResult"),
                Localize.I.Get(received.Count > 0 ? "GiftErrorMessageBulkItemCapacity" : "GiftErrorMessageItemCapacity"));
        else if (received.Count > 0) MissionRewardDialog.Open(received)?.Quote((response.receivedGifts ?? []).Select(gift => gift.description));
    }
}
