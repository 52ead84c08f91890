namespace Quorvin.Model;

/// What there is to train with.
public sealed record Stores(List<CharacterMaterial> Materials, ulong Budget)
{
    public static Stores Held => new(Player.MaterialCharacter.Materials, Player.User.User?.clubBudget ?? 0);

    /// What is left after a training.
    public Stores After(List<CharacterMaterial> used, int price) => new(
        Materials.ConvertAll(stack => new CharacterMaterial
        {
            id = stack.id, characterId = stack.characterId, amount = stack.amount - used.Where(part => part.id == stack.id).Sum(part => part.amount),
        }), Budget - Math.Min(Budget, (ulong)price));
}
