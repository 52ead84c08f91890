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

    // Who plays a story for the first time and has a helper only goes on.
    void OnNext()
    {
        if (Player.SuccessStory.GetStory(Story.storyId) is not { } story) return;
        if (supporter != null && (story.FirstPlay || !SuccessPreparationTutorialHelper.IsFinished)) Begin();
        else SuccessStartDialog.Ask(new(story, [.. currentOrder.GetStartingMemberList().Select(place => place.Character).OfType<Character>()],
            currentOrder.CalculateTeamGradePoint(), () => supporter, arg.visitor == null ? ChooseSupporter : null), start =>
        {
            if (start is not { GoStart: true }) return;
            if (start.SkipInfo is not { } skip) Begin();
            else SaveOrder(() =>
                SuccessSkillSelectionScene.ChangeScene(StorySession.CreateSkipSession(story, skip.LogNumber, supporter, skip.DailyTicketUseCount)));
        });

        void Begin() => SaveOrder(() => SuccessManager.I.RequestChapterStarting(story, supporter));
    }
}
