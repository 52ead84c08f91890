namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// What the last play came to, beside one of the sides.
public sealed class Result : Component
{
    [Layout] readonly ResultPlate plate = null!;

    protected override void OnCreated() => Context.GameSequence.Results[Object.Parent?.Name.Contains("Enemy", StringComparison.Ordinal) == true ? 1 : 0] = this;

    public void Set(IUsableAtBat atBatCurrent) => plate.Show(atBatCurrent);
}
