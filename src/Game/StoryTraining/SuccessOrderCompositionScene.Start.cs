using System.Collections;
using Quorvin.Success;
using Quorvin.Success.Data;

namespace Quorvin.Scene;

/// Saves the line-up, and goes off with it.
public sealed partial class SuccessOrderCompositionScene
{
    void SaveOrder(Action? then)
    {
        var order = currentOrder.ToSuccessOrder();
        if (!order.MeetsConditions)
            DialogUtil.ShowOkDialog(Localize.I.Get("SuccessOrderConditionWarningTitle"), Localize.I.Get("SuccessOrderConditionWarningDescription"));
        else if (currentOrder.GetStartingMemberList().Count(place => place.id != 0) != SuccessMyOrder.StartingMemberOrderMax)
        {
            AudioManager.I.PlaySe(Sound.Refusal);
            DialogUtil.ShowOkDialog(Localize.I.Get("OrderSaveErrorTitle"), Localize.I.Get("OrderSaveErrorNotFillBody"));
        }
        else NetworkManager.I.Connect(new(new SuccessOrderSaveTask([.. currentOrder.GetStartingMemberList()], Story.storyId))
        {
            OnSuccess = () =>
            {
                if (then != null) then();
                else Run(ShowBanner(Localize.I.Get("OrderSaveDefault")));
            },
            OnError = error => NetworkManager.ShowApiErrorDialog(error, [error.Code]),
        });
    }

    IEnumerator ShowBanner(string words)
    {
        yield return ModalScreenManager.I.GetLoadingHandler().WaitForHidden();
        bannerText.Value = words;
        banner.Active = true;
        yield return Wait.Seconds(BannerTime);
        banner.Active = false;
    }

    void OnNext()
    {
        // The next dialog says it, too, if there is one.
        if (supporter != null || KnownStory != null) StartAfterSaveOrder();
        else NoHelperDialog.Ask(then: choice =>
        {
            if (choice == NoHelperDialog.Choice.Begin) StartAfterSaveOrder();
            else if (choice == NoHelperDialog.Choice.Helper) ChooseSupporter();
        });
    }

    /// Null when it is played for the first time.
    UserSuccessStory? KnownStory =>
        SuccessPreparationTutorialHelper.IsFinished && Player.SuccessStory.GetStory(Story.storyId) is { FirstPlay: false } story ? story : null;

    void StartAfterSaveOrder()
    {
        if (Player.SuccessStory.GetStory(Story.storyId) is not { } story) return;
        if (KnownStory == null) SaveOrder(() => SuccessManager.I.RequestChapterStarting(story, supporter));
        else SuccessStartDialog.Ask(new(story, supporter != null), start =>
        {
            if (start is { ChoosesHelper: true }) ChooseSupporter();
            if (start is not { GoStart: true }) return;
            if (start.SkipInfo is not { } skip) SaveOrder(() => SuccessManager.I.RequestChapterStarting(story, supporter));
            else SaveOrder(() =>
                SuccessSkillSelectionScene.ChangeScene(StorySession.CreateSkipSession(story, skip.LogNumber, supporter, skip.DailyTicketUseCount)));
        });
    }
}
