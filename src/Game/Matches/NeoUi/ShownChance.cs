namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;

/// What the cards have shown before an at-bat without an order, and what it came from.
public sealed record ShownChance(MatchMoment Moment, Character Batter, AimChance Chance)
{
    /// Of the better of both grades, as one sees it.
    public StatusRank Rank { get; } = StatusRanks.Of((int)Math.Max(Batter.Meet, Batter.Power));

    /// By how much the pitcher's tiredness, the momentum and the rival's orders have moved it.
    public IReadOnlyList<float> Sway { get; } = LuaHelper.GetSway(Context.LogicCore.CurrentInning().atBatInfo);

    /// What their bench has ordered.
    public string? RivalOrder { get; } = Master.Tactic.Get(LuaHelper.GetRivalOrder())?.title;

    public bool IsSameAtBat(ShownChance other) => Moment.Half == other.Moment.Half && Batter.id == other.Batter.id;

    /// Both tell the same of one half.
    public bool IsComparable(ShownChance other) => Moment.Half == other.Moment.Half && Batter.id != other.Batter.id && Chance.Aim.Subject == other.Chance.Aim.Subject;
}
