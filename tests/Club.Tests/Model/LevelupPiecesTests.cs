namespace Quorvin.Model;

public class LevelupPiecesTests
{
    [Theory]
    [InlineData(10100, new[] { 7500, 3, 1800, 3, 300, 9 }, new[] { 1, 1, 3 })] // small ones for the rest; 100 are wasted
    [InlineData(10100, new[] { 7500, 3, 1800, 3, 300, 2 }, new[] { 1, 2, 0 })]
    [InlineData(4000, new[] { 300, 3, 1200, 2, 5000, 1 }, new[] { 0, 0, 1 })] // the large one alone is enough
    [InlineData(9600, new[] { 300, 9, 1200, 2, 5000, 2 }, new[] { 8, 2, 1 })]
    [InlineData(3000, new[] { 1200, 1, 0, 5, 300, 2 }, new[] { 1, 0, 2 })] // all that there is
    [InlineData(3000, new[] { 1500, 5 }, new[] { 2 })]
    [InlineData(2400, new[] { 1500, 1, 500, 1, 400, 1, 300, 9 }, new[] { 1, 1, 1, 0 })] // a fourth kind isn't used
    [InlineData(-5, new[] { 300, 3 }, new[] { 0 })]
    public void Little_experience_is_lost(int missing, int[] stacks, int[] taken) =>
        Assert.Equal(taken, LevelupPieces.Choose(missing, [.. stacks.Chunk(2).Select(stack => (stack[0], stack[1]))], 3));
}
