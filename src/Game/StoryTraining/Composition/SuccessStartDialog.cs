using Quorvin.Model.Enum;
using Quorvin.Success.Data;
using R3;

namespace Quorvin.Dialog;

/// Before a story that the player knows: what she wants to see of it, or whether to have an earlier run again.
public sealed class SuccessStartDialog : DialogBase<SuccessStartDialog, SuccessStartDialog.Argument, SuccessStartDialog.SuccessStartInfo>
{
    public sealed record Argument(UserSuccessStory Story, bool HasHelper);

    public sealed record SuccessStartInfo(bool GoStart, SuccessSkipInfo? SkipInfo = null, bool ChoosesHelper = false);

    public sealed record SuccessSkipInfo(int LogNumber, int DailyTicketUseCount);

    public const int SkipTicket = 1000;

    [Layout] readonly Toggle eventSkipButton = null!, animationSkipButton = null!, masterModeButton = null!;
    [Layout] readonly Text dailyTicketCount = null!, itemTicketCount = null!, ticketShortageMessage = null!;
    [Layout] readonly Row panels = null!;
    [Layout] readonly SceneObject masterMode = null!, noHelper = null!, skip = null!;
    [Layout] readonly Button helperButton = null!, purchaseTicketButton = null!, logButton = null!, startButton = null!, closeButton = null!;

    UserSuccessStory story = new();

    static int Owned => Player.Item.Data?.GetItemAmount(ItemType.SkipTicket, SkipTicket) ?? 0;
    static int Free => Player.SuccessStory.SkipFreeTicketAmount;
    int Needed => SharedConstants.I.success.skip.requireTicketNums[(int)story.StoryDifficulty];

    public override void Load()
    {
        closeButton.OnOneClick(OnBackEvent);
        startButton.OnOneClick(() => Close(new(true)));
        helperButton.OnOneClick(() => Close(new(false, ChoosesHelper: true)));
        purchaseTicketButton.OnOneClick(() => DialogUtil.ShowPurchaseStarDialogAsObservable(new($"Item::{ItemType.SkipTicket}"), null, null));
        logButton.OnOneClick(() => SuccessLogLoadDialog.Ask(story, number =>
        {
            if (number is { } chosen) Close(new(true, new(chosen, Math.Min(Free, Needed))));
        }));
        Bind(eventSkipButton, StorySession.EventSkipSetting, StorySession.EventSkip);
        Bind(animationSkipButton, StorySession.AnimationSkipSetting, StorySession.AnimationSkip);
    }

    protected override void OnBackEvent() => Close(new(false));

    void Bind(Toggle toggle, string setting, bool on)
    {
        toggle.IsOn = on;
        Own(toggle.Changes.Subscribe(chosen => Preferences.SetFlag(setting, chosen)));
    }

    public override void Show(Argument argument)
    {
        story = argument.Story;
        noHelper.Active = !argument.HasHelper;
        // Where it isn't allowed, the setting for other stories stays.
        masterMode.Active = story.CanStartWithMasterMode;
        if (masterMode.Active) Bind(masterModeButton, StorySession.MasterModeSetting, StorySession.MasterModePref);
        skip.Active = panels.Stretch = story.logs.Count > 0;
        startButton.Object.InChildren<Text>()!.Value = Localize.I.Format("StoryTrainingBeginFor", story.requireAct);
        Watch(() => (Free, Owned), _ => ShowTickets());
    }

    void ShowTickets()
    {
        int free = Math.Min(Free, Needed);
        bool tooFew = Free + Owned < Needed;
        dailyTicketCount.Value = free == Needed ? Localize.I.Format("StoryTrainingFreeTicketsSpent", Free, Needed)
            : Localize.I.Format("StoryTrainingFreeTickets", Free, Player.SuccessStory.SkipFreeTicketDailyMax);
        itemTicketCount.Value = tooFew || free == Needed ? Localize.I.Format("StoryTrainingTickets", Owned)
            : Localize.I.Format("StoryTrainingTicketsSpent", Owned, Owned - Needed + free);
        ticketShortageMessage.Value = tooFew ? Localize.I.Format("StoryTrainingTicketsShort", Needed) : "";
        logButton.OpenUnless(tooFew ? "StoryTrainingTicketsShort" : null, Needed);
    }
}
