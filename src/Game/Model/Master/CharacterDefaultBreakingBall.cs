/*
 * Gives a character a breaking ball to start with, at a set level, one ball per row.
 */
namespace Quorvin.Model.Master;

public class CharacterDefaultBreakingBall : MasterRecord
{
    public int characterId;
    public int breakingBallId;
    public int level;
    public bool skilled;
}

public class CharacterDefaultBreakingBallContainer : ArrayContainer<CharacterDefaultBreakingBall>;
