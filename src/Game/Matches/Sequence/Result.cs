namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// Shows what a play came to: beside the side at bat, or beside the one that made an error.
public sealed class Result : Component
{
    static Ui.Result?[] Results => Context.GameSequence.Results;

    protected override void OnStarted() => HideResult();

    public void ShowResult()
    {
        var data = Get<Sequence>()!.Data;
        if (data.GetCurrentAtBat() is not { } atBat) return;
        Context.GameSequence.Stand?.Answer(atBat);
        var panel = Results[data.IsPlayerTurn != atBat.IsError() ? 0 : 1];
        if (!panel.Alive()) return;
        panel.Object.Active = true;
        panel.Set(atBat);
    }

    public void HideResult()
    {
        foreach (var panel in Results)
            if (panel.Alive()) panel.Object.Active = false;
    }
}
