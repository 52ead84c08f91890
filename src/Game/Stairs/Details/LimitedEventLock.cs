/*
 * Shows a cover over a chapter when its limit is reached, and lets the player lift it. The button
 * opens a confirmation; if the player agrees, Recover sends the request, and after the result
 * dialog Unlock writes the new counts into the limit and calls Set again. A limit must be set
 * before the button is used, because its handler passes it to the confirmation.
 */
using R3;

namespace Quorvin.Scene.Stair;

/// Covers the map of a chapter whose daily victories are used up, and restores them for gems.
public sealed class LimitedEventLock : Component
{
    [Layout] readonly SceneObject contentRoot = null!, recoverEnableGroup = null!, recoverDisableGroup = null!;
    [Layout] readonly ChapterLimitInformation limitInfo = null!;
    [Layout] readonly Button recoverButton = null!;
    [Layout] readonly Text description = null!, recoverStarAmountText = null!;

    uint eventChapterId;
    EventLimit? eventLimit;

    public bool IsLimited => eventLimit is { IsLimited: true };

    protected override void OnCreated() => recoverButton.OnOneClick(ShowEventActRecovery);

    /// <param name="limit">Updated when the player restores victories, so that all who share it see the change.</param>
    public void Set(uint chapterId, EventLimit? limit)
    {
        (eventChapterId, eventLimit) = (chapterId, limit);
        contentRoot.Active = IsLimited;
        // By now the cover is hidden, as IsLimited is false without a limit, and there is nothing
        // to write into the labels.
        if (limit == null) return;
        (recoverEnableGroup.Active, recoverDisableGroup.Active) = (limit.IsRecoverable, !limit.IsRecoverable);
        recoverStarAmountText.Value = $"{limit.gameStageRecoverRequireStarCount}";
        description.Value = Localize.I.Format("StageResetByStar", limit.gameStageRecoverRequireStarCount);
    }

    void ShowEventActRecovery() => Own(EventActRecoveryConfirmDialog.OpenAsObservable(eventLimit!).Where(pays => pays).Subscribe(_ => Recover()));

    void Recover()
    {
        var task = new UserRecoverChapterPlayCountTask((int)eventChapterId);
        // If the request fails, the error is shown and the limit keeps its counts, so the cover
        // stays.
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () => OkCancelDialog.Ask(new()
            {
                title = Localize.I.Get("EventActRecoveryResultTitle"),
                description = Localize.I.Get("EventActRecoveryResultBody"),
                okButton = new() { text = Localize.I.Get("Ok") },
                cancelButton = null,
            }, _ => Unlock(task.RecoverChapterPlayCount!.recoverCountLimits!)),
            OnError = error => NetworkManager.ShowApiErrorDialog(error),
        });
    }

    void Unlock(ChangeCountLimits now)
    {
        if (eventLimit is not { } limit) return;
        (limit.remainingWinCount, limit.remainingRecoverCount, limit.todayRecoverCount) = (now.remainingWinCount, now.remainingRecoverCount, (int)now.today);
        (limit.gameStageRecoverRequireStarCount, limit.gameStageRecoverPlayCount) = (now.chapterRecoverRequireStarCount, now.chapterRecoverWinCount);
        // Evaluates the changed limit anew, so the cover goes if IsLimited has become false. Set
        // doesn't touch limitInfo, which needs its own call.
        Set(eventChapterId, limit);
        limitInfo.Set(limit);
    }
}
