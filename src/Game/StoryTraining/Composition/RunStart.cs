using Quorvin.Success.Data;

namespace Quorvin.Success;

/// The nine girls for a training run, and the code that starts it.
static class RunStart
{
    /// The player's own choice. Without one, or when a girl is missing, the strongest nine.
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

    /// Asks for the settings of a run, or for an earlier run to repeat.
    public static void AskForSettings(SuccessMyOrder order, UserSuccessStory story, Supporter? helper) => RunSettingsDialog.Ask(story, skip =>
    {
        if (skip != null)
            Save(order, () => SuccessSkillSelectionScene.ChangeScene(StorySession.CreateSkipSession(story, skip.LogNumber, helper, skip.DailyTicketUseCount)));
    });

    /// If the nine can't start, shows the reason.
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

    // Set when the player prefers others to the strongest nine.
    static string ChosenKey(int storyId) => $"SuccessNineChosen{storyId}";
}
