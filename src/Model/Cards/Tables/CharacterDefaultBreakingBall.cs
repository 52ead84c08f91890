/*
 * Finds the breaking balls that a card starts with, through an index by card id that is built on
 * first use, and turns a row into a model object.
 */
namespace Quorvin.Model.Master;

/// A pitch that a card has from the start.
[MasterTable("character_default_breaking_balls")]
public class CharacterDefaultBreakingBall : MasterRecord
{
    public int characterId;
    public int breakingBallId;
    public int level;
    public bool skilled;

    /// <summary>
    /// Makes a new object on each call, so the table's row isn't shared with the caller.
    /// </summary>
    public Model.BreakingBall ToModel() => new() { breakingBallId = breakingBallId, level = level, skilled = skilled };
}

public class MasterCharacterDefaultBreakingBallController : Table<CharacterDefaultBreakingBall>
{
    RowIndex<int, CharacterDefaultBreakingBall> Cards => field ??= new(this, row => row.characterId);

    public IReadOnlyList<CharacterDefaultBreakingBall> GetByCharacterId(int characterId) => Cards.All(characterId);
}
