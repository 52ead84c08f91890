using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Data;

/// The line-up that the player is editing.
public static partial class Context
{
    static readonly PerWorld<TeamCharacter?> Replaced = new(() => null), Chosen = new(() => null);
    static readonly PerWorld<uint?> Ranking = new(() => null);

    /// The cell for which she is looking for somebody.
    public static TeamCharacter? ReplaceBefore
    {
        get => Replaced.Value;
        set => Replaced.Value = value;
    }

    /// Whom she has chosen for it.
    public static TeamCharacter? ReplaceAfter
    {
        get => Chosen.Value;
        set => Chosen.Value = value;
    }

    /// The ranking for which the line-up is made, when its girls may bring a bonus.
    public static uint? RankingBonusId
    {
        get => Ranking.Value;
        set => Ranking.Value = value;
    }
}
