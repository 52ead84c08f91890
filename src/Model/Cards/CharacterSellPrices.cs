/*
 * Calculates club budget and pocket money from the prices in the master tables, for one card or
 * for stacks of materials. Only the club budget of a single card grows with level, and cards
 * missing from the tables count as 0.
 */
using Quorvin.Model;

namespace Quorvin.Scene;

/// The price that the school gets for a girl who leaves.
public static class CharacterSellPrices
{
    static readonly int ClubBudgetPerLevel = 300;

    public static ulong GetClubBudget(Character character) => character.CharacterMaster is { } card ? GetClubBudget(card, character.level) : 0;

    /// <summary>
    /// Level 1 gets the plain price; level 5 adds 4 * 300 = 1200.
    /// </summary>
    public static ulong GetClubBudget(Model.Master.Character card, int level) => (ulong)(card.sellPriceClubBudget + (level - 1) * ClubBudgetPerLevel);

    public static ulong GetPocketMoney(Character character) => (ulong)(character.CharacterMaster?.sellPricePocketMoney ?? 0);

    /// The price of this amount.
    public static long GetClubBudget(IEnumerable<CharacterMaterial> materials) =>
        materials.Sum(stack => (long)(stack.CharacterMaster?.sellPriceClubBudget ?? 0) * stack.amount);

    /// <summary>
    /// Widened to long before multiplying, so a large stack can't overflow int.
    /// </summary>
    public static long GetPocketMoney(IEnumerable<CharacterMaterial> materials) =>
        materials.Sum(stack => (long)(stack.CharacterMaster?.sellPricePocketMoney ?? 0) * stack.amount);
}
