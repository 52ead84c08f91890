namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Sequence;

/// What the last play came to, beside one of the sides. It isn't told before it has happened.
public sealed class Result : Component
{
    [Layout] readonly ResultPlate plate = null!;

    IUsableAtBat? coming;
    Beat? beat;

    protected override void OnCreated() => Context.GameSequence.Results[Object.Parent?.Name.Contains("Enemy", StringComparison.Ordinal) == true ? 1 : 0] = this;

    public void Set(IUsableAtBat atBatCurrent)
    {
        (coming, beat) = (atBatCurrent, new());
        plate.Object.Active = false;
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (coming == null || beat!.Share < Story.EndOf(coming)) return;
        plate.Show(coming);
        coming = null;
    }
}
