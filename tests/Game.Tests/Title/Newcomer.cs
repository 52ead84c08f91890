using Quorvin.Scene;

namespace Quorvin.Title;

/// Somebody who starts the game for the first time and always presses what leads on.
sealed class Newcomer(TestGame game)
{
    /// In the order in which she meets them.
    public static readonly Type[] Stations =
        [typeof(TermsOfServiceDialog), typeof(OkCancelDialog), typeof(DirarorevMainScene), typeof(RegisterPlayerDataConfirmDialog), typeof(TutorialCharacterGiftScene), typeof(MyPageScene)];

    /// Until a screen or dialog of that class lies open.
    public void GoTo(Type station)
    {
        for (int i = 0; !IsAt(station); i++)
        {
            if (i == 300) throw new TimeoutException($"She has got stuck at {Here().Name}");
            Press();
            game.Host.Seconds(0.6f);        // sooner a tap counts as the same one
        }
    }

    static bool IsAt(Type station) => DialogManager.FrontDialog?.GetType() == station || SceneManager.I is { Requesting: false, CurrentScene: { } screen } && screen.GetType() == station;

    static Type Here() => DialogManager.FrontDialog?.GetType() ?? SceneManager.I.CurrentScene!.GetType();

    void Press()
    {
        if (SceneManager.I.CurrentScene is AnnouncementScene news) news.SceneBackKeyDelegate();
        if (SceneManager.I.Requesting || !ModalScreenManager.I.GetLoadingHandler().Hidden) return;
        string? button = Here().Name switch
        {
            nameof(TitleScene) => Seen("logoView") ?? Seen("attentionView") ?? "startButton",
            nameof(TermsOfServiceDialog) => "acceptButton",
            nameof(OkCancelDialog) => "okButton",
            nameof(DirarorevMainScene) => "buttonFullSkip",
            nameof(RegisterPlayerDataConfirmDialog) => "confirmButton",
            nameof(TutorialCommentaryDialog) => "nextbutton",
            nameof(TutorialScene) => Seen("skipButton") ?? "confirmButton",
            nameof(TutorialCharacterGiftScene) => Seen("skipButton") ?? Seen("fullScreenButton") ?? Seen("okButton") ?? "CharacterGiftThumbnail",
            nameof(LoginBonusScene) => "touchArea",
            _ => null,
        };
        if (button != null && Seen(button) != null) game.Tap(button);
    }

    static string? Seen(string name) => SceneManager.I.CurrentScene!.Object.Scene!.Roots.Concat(DialogManager.FrontDialog is { } dialog ? [dialog.Object] : [])
        .Select(root => root.Find(name)).Any(found => found is { ActiveInTree: true }) ? name : null;
}
