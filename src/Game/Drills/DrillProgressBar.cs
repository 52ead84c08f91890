/*
 * Shows how far the drill of one field has come. SetDrill chooses the drill and its length, and
 * the watch from OnCreated calls UpdateRemainTime when the time left changes. That method tells
 * waiting, running, finished and completed apart, and Show writes the text and both gauges.
 */
namespace Quorvin.Scene.Drill;

/// The progress of a drill: first until it may end, then until it brings no further gain.
public sealed class DrillProgressBar : Component
{
    [Layout] readonly Text remainTime = null!;
    [Layout] readonly Gauge bar = null!, feverBar = null!;

    Model.Drill? drill;
    int required;
    Action? finishCall;

    protected override void OnCreated() => Watch(() => drill is { Started: true } ? drill.RemainCompleteTime : TimeSpan.Zero, _ => UpdateRemainTime());

    /// <param name="finishCall">Runs once, when the drill may end.</param>
    public void SetDrill(int drillFieldId, Action? finishCall)
    {
        var field = Player.Drill.Get(drillFieldId);
        (drill, this.finishCall) = (field?.drill, finishCall);
        // A positive firstDrill replaces the usual length; with 0 or a missing field the usual one
        // applies.
        required = field is { firstDrill: > 0 and var first } ? first : SharedConstants.I.drill.period.drill;
        UpdateRemainTime();
    }

    void UpdateRemainTime()
    {
        if (drill == null) return;
        var period = SharedConstants.I.drill.period;
        bool finished = drill is { Started: true, Finished: true };
        (bar.Object.Active, feverBar.Object.Active) = (!finished, finished);
        // The share is the part that has passed: with 3600 seconds required and 900 left, it is
        // 0.75.
        if (!drill.Started) Show("DrillStateWaiting", 0);
        else if (!finished) Show("DrillStateRunning", 1 - (float)drill.RemainTime.TotalSeconds / required, drill.RemainTime);
        else if (!drill.Completed) Show("DrillStateFinished", 1 - (float)drill.RemainCompleteTime.TotalSeconds / period.complete, drill.RemainCompleteTime);
        else
        {
            // Fills the gauges; the text that it writes is replaced next, because this one takes
            // hours. A period of 7200 seconds gives 2.
            Show("DrillStateCompleted", 1);
            remainTime.Value = Localize.I.Format("DrillStateCompleted", period.complete / TimeSpan.SecondsPerHour);
        }
        if (!finished || finishCall is not { } call) return;
        // Cleared before the call, so that a callback that leads back here doesn't run again, and
        // one that it sets through SetDrill isn't lost.
        finishCall = null;
        call();
    }

    void Show(string key, float share, TimeSpan left = default)
    {
        remainTime.Value = Localize.I.Format(key, TimeLeft.ToWait(left));
        bar.Value = feverBar.Value = share;
    }
}
