using Quorvin.Success;
using Quorvin.Success.Data;
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Scene;

/// Shows the state of the postponed run at the button for the story training.
public sealed class UnfinishedRunNote : Component
{
    [Layout] readonly Text note = null!;

    // The server's answer arrives only after the home screen has opened.
    protected override void OnCreated() => Watch(() => SuccessManager.I.IsPutOff ? Player.SuccessProgress.Data : null, _ =>
    {
        if (SuccessManager.I.PutOff is { } run) note.Value = WordsFor(run);
    });

    static string WordsFor(StorySession run) => run switch
    {
        { CurrentStep: StorySessionStep.CardGame, NextSection: > 0 } => Localize.I.Format("SuccessGoesOnWith", run.NextSection),
        { CurrentStep: StorySessionStep.CardGame, Month: > 0 } => Localize.I.Format("SuccessGoesOnAt", SuccessMonthText.Long(run.Month), run.DaysLeft),
        _ => Localize.I.Get("SuccessGoesOn"),
    };
}
