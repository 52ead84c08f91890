/*
 * Pairs material stacks with a club budget, so that several trainings can be planned in a row:
 * After builds new stacks and leaves the current ones unchanged, and its budget stops at 0 instead
 * of wrapping around.
 */
namespace Quorvin.Model;

/// The supplies for training.
public sealed record Stores(List<CharacterMaterial> Materials, ulong Budget)
{
    /// <summary>
    /// Read anew at each access; without a loaded user the budget is 0.
    /// </summary>
    public static Stores Held => new(Player.MaterialCharacter.Materials, Player.User.User?.clubBudget ?? 0);

    /// The remaining supplies after a training.
    public Stores After(List<CharacterMaterial> used, int price) => new(
        Materials.ConvertAll(stack => new CharacterMaterial
        {
            id = stack.id, characterId = stack.characterId, amount = stack.amount - used.Where(part => part.id == stack.id).Sum(part => part.amount),
        }), Budget - Math.Min(Budget, (ulong)price));
}
