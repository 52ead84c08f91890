using System.Collections;
using Quorvin.Success.Data;

namespace Quorvin.Success;

// Runs that were broken off.
public sealed partial class SuccessManager
{
    // The run that waits couldn't go on. Asking again helps only when the program has been started anew.
    bool waits;

    /// The run waits until the player comes home again.
    public static void Pause()
    {
        SuccessCardManager.I.Reset();
        TitleScene.ChangeScene();
    }

    /// Offers to go on with a run that was broken off.
    /// <param name="answered">Hears true when another screen comes for it.</param>
    public IEnumerator TryAndAskResume(Action<bool> answered)
    {
        bool goesOn = false, drops = false;
        // Only while the server waits for it, too.
        var session = !waits && Player.SuccessProgress.Data is { status: PlayerSuccessProgress.Running } progress
            ? StorySession.CreateFromBackup(progress) : null;
        while (session != null && !goesOn && !drops)
        {
            yield return Ask("SuccessResumeConfirmDialog", Localize.I.Get("SuccessResumeConfirmDialogCancel"), yes => goesOn = yes);
            if (session.Outdated)
            {
                yield return TakeBack(session);
                answered(false);
                yield break;
            }
            if (!goesOn) yield return AskToDrop(yes => drops = yes);
        }
        if (goesOn) yield return Resume(session!, () => goesOn = false);
        else if (!waits) StorySession.DeleteBackup();
        answered(goesOn);
    }

    static Wait AskToDrop(Action<bool> answered) => Ask("SuccessResumeAbortDialog", Localize.I.Get("Cancel"), answered);

    // Whatever the player would like: the rules have changed.
    static IEnumerator TakeBack(StorySession session)
    {
        bool done = false;
        yield return NetworkManager.I.RequestSerialAsync(new(new SuccessTakeBackTask(), new UserTask()) { OnSuccess = () => done = true });
        if (!done) yield break;
        StorySession.DeleteBackup();
        yield return OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("SuccessResumeConfirmDialogTitle"),
            description = Localize.I.Format("SuccessRulesChanged", session.Story.requireAct),
            cancelButton = null,
        });
    }

    static Wait Ask(string texts, string cancel, Action<bool> answered) => OkCancelDialog.Ask(new()
    {
        title = Localize.I.Get($"{texts}Title"),
        description = Localize.I.Get($"{texts}Description"),
        okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get($"{texts}Ok")),
        cancelButton = OkCancelDialog.ButtonParameter.Cancel(cancel),
    }, answered);

    /// Goes to the screen on which the run was broken off.
    IEnumerator Resume(StorySession session, Action refused)
    {
        bool ready = false;
        yield return NetworkManager.I.RequestSerialAsync(new(new VisitorTask(), new SuccessOrderTask(), new SuccessExchangeableItemTask())
        {
            OnSuccess = () => ready = true,
        });
        if (!ready) yield break;
        SelectedStory.Value = session.Story;
        // The server gives the same answer again, or begins the run if it never heard of it.
        if (session.Pending) yield return Start(session, refused);
        else PreDownloadAssets(session, () =>
        {
            // Nobody has sat down at the cards yet: the story begins again.
            if (session.CardGameData is { CommandHistory: null }) Begin(session);
            else if (session.CurrentStep == StorySessionStep.CardGame) SuccessCardScene.ChangeScene(session);
            else SuccessSkillSelectionScene.ChangeScene(session);
        });
    }

    /// Loads the run's card game, unless it is being played already. False when that can't be done: the player has heard of it and goes home.
    public static bool LoadGame(StorySession session)
    {
        if (SuccessCardManager.I.IsPlayingOf(session.CardGameData)) return true;
        try
        {
            SuccessCardManager.I.StartGame(session.CreateInitialData(), session.CardGameData!);
            session.Flush();
            return true;
        }
        catch (Exception e)
        {
            // It would fail the same way until the game is mended.
            I.waits = session.Resumed;
            BreakOff(e, session.Resumed ? "SuccessResumeFailed" : "SuccessBrokenOff");
            return false;
        }
    }

    /// The card game can't go on after a fault in it. The player hears of it and goes home, where the run is offered as it was before.
    public static void BreakOff(Exception fault) => BreakOff(fault, "SuccessBrokenOff");

    static void BreakOff(Exception fault, string words)
    {
        Log.Error($"The card game broke off: {fault.Message}");
        SuccessCardManager.I.Reset();
        DialogUtil.showOkDialog(Localize.I.Get("Error"), Localize.I.Get(words), () => MyPageScene.ChangeScene());
    }
}
