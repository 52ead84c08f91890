/*
 * Lists the logs of one story and closes with the index chosen among them, or with null on the way
 * back. Show must run before the go button is used, since the act check reads the story that it
 * stores.
 */
using Quorvin.Success;

namespace Quorvin.Dialog;

/// Chooses an earlier run to repeat. Null for none.
public sealed class SuccessLogLoadDialog : DialogBase<SuccessLogLoadDialog, UserSuccessStory, int?>
{
    [Layout] readonly SuccessLogChoiceController logs = null!;
    [Layout] readonly Text price = null!;
    [Layout] readonly Button goButton = null!, closeButton = null!;

    UserSuccessStory story = new();

    public override void Load()
    {
        closeButton.OnOneClick(OnBackEvent);
        goButton.OnOneClick(CheckAct);
        Watch(() => logs.SelectedLogIndex, chosen => goButton.OpenUnless(chosen != null ? null : "NothingChosenYet"));
    }

    protected override void OnBackEvent() => Close(null);

    public override void Show(UserSuccessStory shown)
    {
        logs.CreateLogItems(story = shown);
        price.Value = Localize.I.Format("StoryTrainingSkipPrice", story.requireAct,
            SharedConstants.I.success.skip.requireTicketNums[(int)story.StoryDifficulty]);
    }

    /// <summary>
    /// With requireAct 30, a player with 29 gets the recovery dialog while this one stays open
    /// without an answer; 30 is enough.
    /// </summary>
    void CheckAct()
    {
        if (Player.User.User is not { } user) Log.Error("There is no player");
        else if (user.CurrentAct < story.requireAct) MainStoryActRecoveryConfirmDialog.Open(new(IsShortageMode: true));
        else Close(logs.SelectedLogIndex);
    }
}
