namespace Quorvin.Match.Game.NeoUi;

/// How likely one aim is, as things stand and with an order, in percent.
/// <param name="Bats">In the field the rival's run and big inning are to be prevented: the first shows as the chance of none.</param>
public readonly record struct AimChance(Aim Aim, bool Bats, int Before, int After)
{
    /// The lower, the better.
    public bool IsFeared => Aim == Aim.BigInning && !Bats;

    /// What the order brings to the side that gives it.
    public int Gain => IsFeared ? Before - After : After - Before;

    /// How likely all goes well without it.
    public int Unaided => IsFeared ? 100 - Before : Before;

    /// The key of its name.
    public string Key => Aim == Aim.BigInning ? "MatchOutlookBig" : Bats ? "MatchOutlookOwn" : "MatchOutlookRival";

    public string Words => OrderOutlook.Change(Key, Before, After);
}
