namespace Quorvin.Match.Game.Ui;

/// What the buttons of the match say: which stop is coming, and the ways on for who doesn't know them yet.
public sealed class SpeedHints : Component
{
    const float GlowTime = 8, HelpTime = 10;

    [Layout] readonly Button skip = null!, stop = null!, speed = null!;
    [Layout] readonly SceneObject firstSteps = null!, stopHelp = null!, speedHelp = null!, wayToEnd = null!, called = null!, stopWord = null!, nextWord = null!;
    [Layout] readonly Hint waits = null!;

    bool hasSkipped, isExplained;

    bool CanStop => stop.Interactable && !Speed.IsStop && !Speed.IsSkip && Get<Speed>()!.IsInteractable;

    protected override void OnCreated()
    {
        Context.Displays.SpeedHints = this;
        bool taught = TutorialData.GetTutorialFinished();
        skip.OnClick(() => hasSkipped |= !Speed.IsRushing);
        // They would lie under the verdict on the last order.
        Watch(() => Speed.IsWaiting && taught && Context.Displays.OrderVerdict is not { IsSeen: true }, explains =>
        {
            // Once more for who has tried to skip.
            firstSteps.Active = explains && (!Preference.HasWatched || hasSkipped && !isExplained);
            waits.Enabled = !firstSteps.Active;         // they begin with its words
            isExplained |= explains && hasSkipped;
        });
        // The lessons do without that button.
        TellOnce(stopHelp, () => taught && CanStop && !Preference.HasWatched);
        TellOnce(speedHelp, () => Sequence.MatchTutorial.IsLeftToPlayer && speed.Interactable && !Speed.IsStop);
        speed.OnClick(() => speedHelp.Active = false);
        Watch(() => Speed.IsSkip, isComing => called.Active = isComing);
        Watch(() => Speed.IsSkip && Context.Sequence?.IsAtBatDecided == true, isForNext => (stopWord.Active, nextWord.Active) = (taught && !isForNext, isForNext));
    }

    void TellOnce(SceneObject help, Func<bool> isDue)
    {
        bool isTold = false;
        Watch(isDue, due =>
        {
            if (!due || isTold) return;
            isTold = help.Active = true;
            After(HelpTime, () => help.Active = false);
        });
    }

    /// Until the match goes on.
    public void ShowWaysOn() => (firstSteps.Active, waits.Enabled) = (true, false);

    /// The button that leads there on a long press glows for a while.
    public void ShowWayToEnd()
    {
        wayToEnd.Active = true;
        After(GlowTime, () => wayToEnd.Active = false);
    }
}
