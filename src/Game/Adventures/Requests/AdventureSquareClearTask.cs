using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// Reaches the end of a map: the next one, or an ending.
public class AdventureSquareClearTask() : ApiTask<AdventureSquareClearTask.ResponseData>(Post, "/adventures/squares/clear")
{
    public sealed class ResponseData
    {
        public AdventureEndingResultInfo? ending;
        public SquareList? next;
    }

    public sealed class SquareList
    {
        public List<AdventureSquaresInfo> squares = [];
    }

    public ResponseData? Response => Answer;
}
