using Quorvin.Success.Data;

namespace Quorvin.Success;

/// The nine of a training story, and the ways to go off with them.
static class RunStart
{
    /// As the player has chosen them. Until then, and when somebody is missing, the strongest.
    public static SuccessMyOrder NineFor(int storyId)
    {
        SuccessMyOrder order = new((Player.SuccessOrder.GetOrderByStoryId(storyId) ?? SuccessOrder.LinkMatchOrder()).CompleteWithDummy().Characters)
        {
            StoryId = storyId,
        };
        var present = Player.Character.Trainable.Select(girl => girl.id).ToHashSet();
        bool chosen = Preferences.HasKey(ChosenKey(storyId)) && order.GetStartingMemberList().TrueForAll(place => present.Contains(place.id));
        if (!chosen && !order.Expired) order.Strengthen(target: 0);
        return order;
    }

    public static bool CanBeStronger(SuccessMyOrder order) =>
        new SuccessMyOrder(order.TeamCharacterList) { StoryId = order.StoryId }.Strengthen(target: 0);

    public static void Begin(SuccessMyOrder order, UserSuccessStory story, Supporter? helper) =>
        Save(order, () => SuccessManager.I.RequestChapterStarting(story, helper));

    /// What the player wants to see of a run, or an earlier one again.
    public static void AskForSettings(SuccessMyOrder order, UserSuccessStory story, Supporter? helper) => RunSettingsDialog.Ask(story, skip =>
    {
        if (skip != null)
            Save(order, () => SuccessSkillSelectionScene.ChangeScene(StorySession.CreateSkipSession(story, skip.LogNumber, helper, skip.DailyTicketUseCount)));
    });

    /// Whoever can't go off so hears why.
    public static void Save(SuccessMyOrder order, Action then)
    {
        if (!order.ToSuccessOrder().MeetsConditions)
            DialogUtil.ShowOkDialog(Localize.I.Get("SuccessOrderConditionWarningTitle"), Localize.I.Get("SuccessOrderConditionWarningDescription"));
        else if (!order.IsFull)
        {
            AudioManager.I.PlaySe(Sound.Refusal);
            DialogUtil.ShowOkDialog(Localize.I.Get("OrderSaveErrorTitle"), Localize.I.Get("OrderSaveErrorNotFillBody"));
        }
        else NetworkManager.I.Connect(new(new SuccessOrderSaveTask([.. order.GetStartingMemberList()], order.StoryId))
        {
            OnSuccess = () =>
            {
                Preferences.SetFlag(ChosenKey(order.StoryId), CanBeStronger(order));
                then();
            },
            OnError = error => NetworkManager.ShowApiErrorDialog(error, [error.Code]),
        });
    }

    // Set while the player wants others than the strongest.
    static string ChosenKey(int storyId) => $"SuccessNineChosen{storyId}";
}
