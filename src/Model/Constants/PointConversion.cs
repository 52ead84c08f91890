/*
 * Names the memory piece used in point conversion by both id and type.
 */
namespace Quorvin.Model.Constants;

public class PointConversion
{
    public MemoryPiece memoryPiece = new();

    public class MemoryPiece
    {
        public int id;
        public string type = "";
    }
}
