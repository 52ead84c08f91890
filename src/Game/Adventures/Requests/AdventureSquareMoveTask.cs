/*
 * Moves by naming the target square in the path, with no body of its own; the answer tells where
 * the player stands.
 */
using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// Goes on to the next square.
public class AdventureSquareMoveTask(int targetSquareId) : ApiTask<AdventureSquareMoveTask.ResponseData>(Post, $"/adventures/squares/{targetSquareId}/move")
{
    public sealed class ResponseData
    {
        public int currentAdventureSquareId;
        public AdventureSquaresInfo? square;
    }

    public ResponseData? Response => Answer;
}
