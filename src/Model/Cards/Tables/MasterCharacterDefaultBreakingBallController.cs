/*
 * Finds the breaking balls that a card starts with, through an index built on first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterDefaultBreakingBallController : Table<CharacterDefaultBreakingBall>
{
    RowIndex<int, CharacterDefaultBreakingBall> Cards => field ??= new(this, row => row.characterId);

    public IReadOnlyList<CharacterDefaultBreakingBall> GetByCharacterId(int characterId) => Cards.All(characterId);
}
