/*
 * Counts treasure boxes by rank alongside their reward ids, and adds two such boxes into a new
 * one.
 */
namespace Quorvin.SuccessCardGame;

/// Treasure boxes by rank, and the ids of the rewards that they hold.
public struct SuccessTreasureBox
{
    /// <summary>
    /// Null in a default box; reading RewardIds creates the list, while Exists only looks.
    /// </summary>
    List<int>? _rewardIds;

    public static SuccessTreasureBox Zero => default;

    public int Bronze { get; set; }
    public int Silver { get; set; }
    public int Gold { get; set; }
    public List<int> RewardIds => _rewardIds ??= [];

    /// <summary>
    /// Asks for rewards, whereas IsEmpty asks for counts: Bronze 1 without ids is neither.
    /// </summary>
    public readonly bool Exists() => _rewardIds is { Count: > 0 };
    public readonly bool IsEmpty() => (Bronze, Silver, Gold) == (0, 0, 0);

    public static SuccessTreasureBox operator +(SuccessTreasureBox a, SuccessTreasureBox b) => new()
    {
        _rewardIds = [.. a.RewardIds, .. b.RewardIds],
        Bronze = a.Bronze + b.Bronze,
        Silver = a.Silver + b.Silver,
        Gold = a.Gold + b.Gold,
    };
}
