/*
 * Lets the player set what a run skips and pick an earlier run to repeat. The toggles save each
 * change to the preferences at once, so they need no confirmation, and the dialog answers with a
 * SkipInfo only when a log is chosen. Repeating costs tickets: Free and Owned are read afresh each
 * time, free ones are used first, and ShowTickets shows what would be left.
 */
using Quorvin.Success.Data;
using R3;

namespace Quorvin.Dialog;

/// Settings for players who know a story: what to skip, and whether to repeat an earlier run. Answers with the log of that run.
public sealed class RunSettingsDialog : DialogBase<RunSettingsDialog, UserSuccessStory, RunSettingsDialog.SkipInfo>
{
    /// <summary>
    /// DailyTicketUseCount is the free part of the price, not the whole of it.
    /// </summary>
    public sealed record SkipInfo(int LogNumber, int DailyTicketUseCount);

    [Layout] readonly Toggle eventSkipButton = null!, animationSkipButton = null!, masterModeButton = null!;
    [Layout] readonly Text dailyTicketCount = null!, itemTicketCount = null!;
    [Layout] readonly SceneObject masterMode = null!, tickets = null!, noLog = null!;
    [Layout] readonly Button purchaseTicketButton = null!, logButton = null!, closeButton = null!;

    UserSuccessStory story = new();

    static int Owned => Player.Item.Data?.GetItemAmount(ItemType.SkipTicket, Model.Master.ItemSkipTicket.Usual) ?? 0;
    static int Free => Player.SuccessStory.SkipFreeTicketAmount;
    int Needed => SharedConstants.I.success.skip.requireTicketNums[(int)story.StoryDifficulty];

    public override void Load()
    {
        closeButton.OnOneClick(OnBackEvent);
        purchaseTicketButton.OnOneClick(() => DialogUtil.ShowPurchaseStarDialogAsObservable(new($"Item::{ItemType.SkipTicket}"), null, null));
        logButton.OnOneClick(() => SuccessLogLoadDialog.Ask(story, number =>
        {
            // Without a chosen log the dialog stays open. If 3 tickets are needed and 2 are free,
            // the answer carries 2, and with 5 free it carries 3.
            if (number is { } chosen) Close(new(chosen, Math.Min(Free, Needed)));
        }));
        Bind(eventSkipButton, StorySession.EventSkipSetting, StorySession.EventSkip);
        Bind(animationSkipButton, StorySession.AnimationSkipSetting, StorySession.AnimationSkip);
    }

    void Bind(Toggle toggle, string setting, bool on)
    {
        // The stored value is set before subscribing; the other way round, this assignment could
        // be saved as if the player had made it.
        toggle.IsOn = on;
        Own(toggle.Changes.Subscribe(chosen => Preferences.SetFlag(setting, chosen)));
    }

    public override void Show(UserSuccessStory shown)
    {
        // Comes first because Needed, and through it ShowTickets, depends on the story's
        // difficulty.
        story = shown;
        // If master mode isn't allowed here, its setting for other stories is kept.
        masterMode.Active = story.CanStartWithMasterMode;
        if (masterMode.Active) Bind(masterModeButton, StorySession.MasterModeSetting, StorySession.MasterModePref);
        (tickets.Active, noLog.Active) = (story.logs.Count > 0, story.logs.Count == 0);
        Watch(() => (Free, Owned), _ => ShowTickets());
    }

    void ShowTickets()
    {
        int free = Math.Min(Free, Needed);
        bool tooFew = Free + Owned < Needed;
        dailyTicketCount.Value = free == Needed ? Localize.I.Format("StoryTrainingFreeTicketsSpent", Free, Needed)
            : Localize.I.Format("StoryTrainingFreeTickets", Free, Player.SuccessStory.SkipFreeTicketDailyMax);
        // With 1 free, 5 owned and 3 needed, free is 1 and the text shows 5 going down to 5 - 3 +
        // 1 = 3. If the free ones suffice or the total is too small, no owned ticket would be
        // spent, so only the amount appears.
        itemTicketCount.Value = tooFew || free == Needed ? Localize.I.Format("StoryTrainingTickets", Owned)
            : Localize.I.Format("StoryTrainingTicketsSpent", Owned, Owned - Needed + free);
        logButton.OpenUnless(tooFew ? "StoryTrainingTicketsShort" : null, Needed);
    }
}
