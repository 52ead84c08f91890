/*
 * Holds the youth rank limit for character profile notes.
 */
namespace Quorvin.Model.Constants;

public class CharacterProfileNote
{
    public int youthRankLimit;
}
