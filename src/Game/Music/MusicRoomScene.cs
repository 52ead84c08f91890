/*
 * Lists the tunes whose delivery period includes the present, and plays one at a time. SceneStart
 * builds the list and selects its first tune; after that, presses on the rows change selected or
 * played and call Refresh, which brings rows and texts in line with these two fields. They are
 * independent: selecting another tune leaves the music running.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// The game's music on an old radio. Some pieces are available only in their season.
[TipsTag("common")]
[SceneManifest("MusicRoom", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class MusicRoomScene : SceneBase<MusicRoomScene>
{
    HashSet<int> known = [];
    List<ClubroomBgmSound> deliverBgmList = [];
    ClubroomBgmSound? selected, played;

    [Layout] readonly ScrollListPool list = null!;
    [Layout] readonly MusicSpectrumController spectrumController = null!;
    [Layout] readonly SceneObject defaultText = null!, description = null!;
    [Layout] readonly Text titleText = null!, selectedTitle = null!, currentDescription = null!;

    /// <summary>
    /// Both ends belong to the period, so a tune is still available at exactly endAt.
    /// </summary>
    public static bool IsDeliverable(DateTime startAt, DateTime endAt) => startAt <= TimeManager.Now && TimeManager.Now <= endAt;

    static bool IsDeliverable(ClubroomBgmSound tune) => IsDeliverable(tune.DeliveryStartAt, tune.DeliveryEndAt);

    protected override void OnCreated() => list.OnShow += (index, row) =>
    {
        var tune = deliverBgmList[index];
        row.Get<MusicContentsListItem>()!.Set(tune, isNew: !known.Contains(tune.bgmId), tune == selected, tune == played, OnSelected, OnPressed);
    };

    protected override void SceneStart()
    {
        // Has to be read before AddToJson stores the present ids, or no tune would be shown as
        // new.
        known = [.. MusicRoomUtility.GetReadEntity().ids];
        // High priority comes first, and the lower id decides a tie: ids 1, 2, 3 with priorities
        // 5, 9, 5 appear as 2, 1, 3.
        deliverBgmList = [.. Master.ClubroomBgmSound.Where(IsDeliverable).OrderByDescending(tune => tune.priority).ThenBy(tune => tune.bgmId)];
        MusicRoomUtility.AddToJson(deliverBgmList.Select(tune => tune.bgmId));
        Stop();
        SetFrameSelectedToFirst();
    }

    void SetFrameSelectedToFirst()
    {
        // Null when no tune is available; Refresh then hides the description.
        selected = deliverBgmList.FirstOrDefault();
        Refresh(fromTheTop: true);
    }

    void Refresh(bool fromTheTop = false)
    {
        list.SetItemCount(deliverBgmList.Count, fromTheTop);
        description.Active = selected != null;
        (selectedTitle.Value, currentDescription.Value) = (selected?.title ?? "", selected?.description ?? "");
        (titleText.Value, defaultText.Active) = (played?.title ?? "", played == null);
    }

    void OnSelected(ClubroomBgmSound tune)
    {
        selected = tune;
        Refresh();
    }

    void OnPressed(ClubroomBgmSound tune)
    {
        selected = tune;
        // Stopping is tested first, so that a tune whose period ends while it plays can still be
        // stopped. The period is checked again here because it may have ended since the list was
        // built.
        if (tune == played) Stop();
        else if (IsDeliverable(tune)) Play(tune);
        else TellExpired(tune);
        Refresh();
    }

    void Play(ClubroomBgmSound tune)
    {
        AudioManager.I.StopBgm();
        AudioManager.I.PlayBgm(tune.bgmId);
        spectrumController.Attach();
        played = tune;
    }

    void Stop()
    {
        AudioManager.I.StopBgm();
        spectrumController.Detach();
        played = null;
    }

    void TellExpired(ClubroomBgmSound tune)
    {
        AudioManager.I.PlaySe(Sound.Refusal);
        OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("MusicRoomDeliveryExpiredTitle"), description = Localize.I.Get("MusicRoomDeliveryExpired"), cancelButton = null,
        }, _ =>
        {
            // The scene may be gone by the time the dialog is answered.
            if (!this.Alive()) return;
            deliverBgmList.Remove(tune);
            SetFrameSelectedToFirst();
        });
    }

    public override void OnSceneChange() => AudioManager.I.StopBgm();

    /// The radio is off when the player comes back from a help page.
    public override void Unmask()
    {
        base.Unmask();
        Stop();
        Refresh();
    }
}
