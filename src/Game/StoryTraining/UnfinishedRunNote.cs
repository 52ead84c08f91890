using Quorvin.Success;
using Quorvin.Success.Data;
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Scene;

/// Says at the door of the story training where the run stands that the player has put off.
public sealed class UnfinishedRunNote : Component
{
    [Layout] readonly Text note = null!;

    // Home hears from the server only after it has come whether the run still waits.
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
