/*
 * Builds a card from its master row with its starting values; it is stored nowhere yet, so the
 * caller has to add it to a save.
 */
namespace Quorvin.LocalServer;

/// Adds cards to a school.
static class Newcomers
{
    public static Character Make(int characterId, int level = 1)
    {
        var row = Master.Character.Get(characterId) ?? throw new ArgumentException($"There is no card {characterId}");
        var card = row.CreateCharacter(level);
        (card.condition, card.isNew, card.potential, card.statusEffort) =
            (SharedConstants.I.condition.initial, true, row.CharacterPotentialMaster?.ToModel(), new());
        return card;
    }
}
