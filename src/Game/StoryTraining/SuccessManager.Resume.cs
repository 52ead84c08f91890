using System.Collections;
using Quorvin.Success.Data;

namespace Quorvin.Success;

// Runs that were broken off.
public sealed partial class SuccessManager
{
    // The run that waits couldn't go on. Asking again helps only when the program has been started anew.
    bool waits;

    // The player has put her run off.
    bool postponed;

    StorySession? Unfinished => !waits && Player.SuccessProgress.Data is { status: PlayerSuccessProgress.Running } progress // the server waits for it, too
        ? StorySession.CreateFromBackup(progress) : null;

    public bool IsPutOff => postponed;

    /// The run that the player has put off.
    public StorySession? PutOff => postponed ? Unfinished : null;

    /// The run waits, and the player goes home.
    public static void Pause()
    {
        I.postponed = true;
        SuccessCardManager.I.Reset();
        MyPageScene.ChangeScene();
    }

    /// Offers at home to go on with a run that was broken off. It can wait.
    /// <param name="answered">Hears true when another screen comes for it.</param>
    public IEnumerator TryAndAskResume(Action<bool> answered)
    {
        bool goesOn = false;
        if (!postponed)
        {
            var session = Unfinished;
            if (session != null) yield return Ask("SuccessResumeConfirmDialog", Localize.I.Get("DoorLater"), yes => goesOn = yes);
            if (session?.Outdated == true)
            {
                yield return TakeBack(session);
                goesOn = false;
            }
            else if (goesOn) yield return Resume(session!, () => goesOn = false);
            else if (session != null) postponed = true;
            else if (!waits) StorySession.DeleteBackup();
        }
        answered(goesOn);
    }

    /// Its door at home says so already: the run that the player has put off goes on.
    /// <param name="free">None waits.</param>
    public IEnumerator GoOn(Action free)
    {
        if (PutOff is not { } session) free();
        else
        {
            postponed = false;
            yield return Resume(session, () => { });
        }
    }

    /// Leads to a line-up or a new run. One that the player has put off comes first, as its own line-up must stay as it is:
    /// she goes on with it, drops it or stays where she is.
    public void Prepare(Action go) => Run(DecidePostponed(go));

    IEnumerator DecidePostponed(Action free)
    {
        if (postponed && Unfinished is { } session)
        {
            bool goesOn = false, drops = false;
            yield return Ask("SuccessResumeConfirmDialog", Localize.I.Get("SuccessResumeConfirmDialogCancel"), yes => goesOn = yes);
            if (!goesOn) yield return AskToDrop(yes => drops = yes);
            postponed = !goesOn && !drops;
            if (goesOn) yield return Resume(session, () => { });
            else if (drops) StorySession.DeleteBackup();
            if (!drops) yield break;
        }
        free();
    }

    static Wait AskToDrop(Action<bool> answered) =>
        Ask("SuccessResumeAbortDialog", Localize.I.Get("Cancel"), answered, OkCancelDialog.ButtonColor.Purple);

    // Whatever the player would like: the rules have changed.
    static IEnumerator TakeBack(StorySession session)
    {
        var request = new TaskListInfo(new SuccessTakeBackTask(), new UserTask());
        yield return NetworkManager.I.RequestSerialAsync(request);
        if (!request.Success) yield break;
        StorySession.DeleteBackup();
        yield return OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("SuccessResumeConfirmDialogTitle"),
            description = Localize.I.Format("SuccessRulesChanged", session.Story.requireAct),
            cancelButton = null,
        });
    }

    static Wait Ask(string texts, string cancel, Action<bool> answered,
        OkCancelDialog.ButtonColor colour = OkCancelDialog.ButtonColor.Yellow) => OkCancelDialog.Ask(new()
    {
        title = Localize.I.Get($"{texts}Title"),
        description = Localize.I.Get($"{texts}Description"),
        okButton = new() { text = Localize.I.Get($"{texts}Ok"), color = colour },
        cancelButton = OkCancelDialog.ButtonParameter.Cancel(cancel),
    }, answered);

    /// Goes to the screen on which the run was broken off.
    IEnumerator Resume(StorySession session, Action refused)
    {
        var request = new TaskListInfo(new VisitorTask(), new SuccessOrderTask(), new SuccessExchangeableItemTask());
        yield return NetworkManager.I.RequestSerialAsync(request);
        if (!request.Success) yield break;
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

    /// Plays a step of the card game. False after a fault in it: the player hears of it and goes home, where the run is offered as it was before.
    public static bool Play(Action step)
    {
        try { step(); }
        catch (Exception e)
        {
            BreakOff(e, "SuccessBrokenOff");
            return false;
        }
        return true;
    }

    static void BreakOff(Exception fault, string words)
    {
        Log.Error($"The card game broke off: {fault.Message}");
        SuccessCardManager.I.Reset();
        DialogUtil.ShowOkDialog(Localize.I.Get("Error"), Localize.I.Get(words), () => MyPageScene.ChangeScene());
    }
}
