using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("character_default_breaking_balls")]
public class MasterCharacterDefaultBreakingBallController : SOTableController<CharacterDefaultBreakingBall, CharacterDefaultBreakingBallContainer>
{
    RowIndex<int, CharacterDefaultBreakingBall> Cards => field ??= new(this, row => row.characterId);

    public IReadOnlyList<CharacterDefaultBreakingBall> GetByCharacterId(int characterId) => Cards.All(characterId);
}
