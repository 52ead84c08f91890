/*
 * Walks a new player through the start of the game by pressing, again and again, whatever would
 * carry her on. GoTo repeats Press until the wanted screen or dialog is reached, and Press decides
 * from what is open at that moment, keeping no memory between rounds. A round in which nothing can
 * be pressed is harmless, as the next one looks again. LeaveOutMatch builds on GoTo to jump over
 * the first match.
 */
using System.Numerics;
using Quorvin.Scene;
using Quorvin.Tutorial;

namespace Quorvin.Title;

/// A player who starts the game for the first time and always presses the button that continues.
sealed class Newcomer(TestGame game)
{
    /// In the order in which she gets there.
    public static readonly Type[] Stations =
        [typeof(TermsOfServiceDialog), typeof(MatchConfirmationScene), typeof(MatchAnimationScene), typeof(DirarorevMainScene), typeof(ScoutTopScene)];

    /// Until a screen or dialog of this class is open.
    public void GoTo(Type station)
    {
        for (int i = 0; !IsAt(station); i++)
        {
            // Gives up after 1500 presses, at least 900 seconds of game time, and names the place
            // to look at.
            if (i == 1500) throw new TimeoutException($"She has got stuck at {Here().Name}");
            Press();
            game.Host.Seconds(0.6f);        // an earlier tap counts as the same one
        }
    }

    /// <summary>
    /// Compares exact types, so a derived class does not count. A scene counts even with a dialog
    /// in front of it, but not while another scene is being requested.
    /// </summary>
    static bool IsAt(Type station) => DialogManager.FrontDialog?.GetType() == station || SceneManager.I is { Requesting: false, CurrentScene: { } screen }
        && screen.GetType() == station;

    static Type Here() => DialogManager.FrontDialog?.GetType() ?? SceneManager.I.CurrentScene!.GetType();

    /// Skips the first match. She still has to choose her last teammate.
    public void LeaveOutMatch()
    {
        GoTo(typeof(MatchConfirmationScene));
        // Sends the later progress and then restarts, so that the game begins again from the
        // stored state instead of the running scene.
        game.Send(new UpdateTutorialTask(new((int)TutorialProgress.TeamJoined, false)));
        game.Restart();
    }

    void Press()
    {
        // A guide comes first, since only its highlighted copy can be pressed while it is open.
        if (DialogManager.FrontDialog is TutorialGuideFingerDialog { HighlightObject: { } shown })
        {
            Tap(shown.AllInChildren<Button>()[0].Rect);     // any of them, if there is a choice
            return;
        }
        if (SceneManager.I.CurrentScene is AnnouncementScene news) news.SceneBackKeyDelegate();
        if (Here() == typeof(MatchAnimationScene) && Roots.SelectMany(root => root.AllInChildren<Button>())
            .FirstOrDefault(button => button.Object.Name is "tactic1000") is { } goesOn)
        {
            Tap(goesOn.Rect);       // without an order
            return;
        }
        // Nothing is pressed while a scene is on its way or the loading screen is up.
        if (SceneManager.I.Requesting || !ModalScreenManager.I.GetLoadingHandler().Hidden) return;
        // Seen yields the first name that is visible, so the order within a chain matters: on the
        // title the logo goes before the notice, and both before the start button.
        string? button = Here().Name switch
        {
            nameof(TitleScene) => Seen("logoView") ?? Seen("attentionView") ?? "startButton",
            nameof(TermsOfServiceDialog) => "acceptButton",
            nameof(OkCancelDialog) => "okButton",
            nameof(DirarorevMainScene) => "buttonFullSkip",
            nameof(TutorialCommentaryDialog) => "nextbutton",
            nameof(TutorialScene) => Seen("skipButton") ?? Seen("next") ?? "confirmButton",
            nameof(TutorialCharacterGiftScene) => Seen("skipButton") ?? Seen("welcomeButton") ?? Seen("okButton") ?? "CharacterGiftThumbnail",
            nameof(GachaResultScene) => Seen("skipButton"),
            nameof(LoginBonusScene) or nameof(MatchAnimationScene) => "touchArea",
            _ => null,
        };
        // The last name of a chain has not been looked for yet, so it is checked here before the
        // tap.
        if (button != null && Seen(button) != null) game.Tap(button);
    }

    void Tap(Rect control)
    {
        var input = game.Host.World.Input;
        // The offset from the pivot to the centre: a pivot of 0, 0 and a size of 200 by 80 give
        // 100, 40, and a centred pivot gives none.
        input.Move(control.ToScreen((new Vector2(0.5f) - control.Pivot) * control.Size));
        input.Press();
        game.Step();
        input.Lift();
        game.Step();
    }

    static IEnumerable<SceneObject> Roots => SceneManager.I.CurrentScene!.Object.Scene!.Roots;

    static string? Seen(string name) => Find(name) != null ? name : null;

    /// <summary>
    /// The front dialog is not among the scene's roots and is added to them; hidden objects do not
    /// count.
    /// </summary>
    static SceneObject? Find(string name) => Roots.Concat(DialogManager.FrontDialog is { } dialog ? [dialog.Object] : [])
        .Select(root => root.Find(name)).FirstOrDefault(found => found is { ActiveInTree: true });
}
