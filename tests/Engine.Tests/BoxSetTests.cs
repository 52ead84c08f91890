/*
 * Checks that a BoxSet keeps boxes that don't overlap, whatever is added to it, and that joining
 * boxes does not cover far more than was asked for.
 */
using SkiaSharp;

namespace Quorvin.Engine;

public class BoxSetTests
{
    [Fact]
    public void Every_place_is_covered_once()
    {
        // The fixed seed repeats the same rounds, so a reported round can be run again.
        var random = new Random(3);
        for (int round = 0; round < 100; round++)
        {
            var places = new BoxSet(new(64, 48));
            var added = new List<SKRectI>();
            for (int i = random.Next(1, 40); i > 0; i--)
            {
                bool upright = random.Next(2) == 0;     // thin ones cross each other without a large common box
                added.Add(SKRectI.Create(random.Next(-4, 64), random.Next(-4, 48), upright ? 2 : random.Next(50), upright ? random.Next(40) : 2));
                places.Add(added[^1]);
            }
            for (int y = 0; y < 48; y++)
                for (int x = 0; x < 64; x++)
                {
                    int times = places.Boxes.Count(box => box.Contains(x, y));
                    // A place may be uncovered only if no added box contains it. Covering more
                    // than was added is allowed here.
                    Assert.True(times == 1 || times == 0 && !added.Exists(box => box.Contains(x, y)), $"Round {round}: {times} times at {x}, {y}");
                }
        }
    }

    [Fact]
    public void A_cross_does_not_take_in_its_corners()
    {
        var places = new BoxSet(new(1280, 720));
        places.Add(new(0, 0, 4, 720));
        places.Add(new(0, 690, 74, 718));
        // The shared 4 x 28 counts once: 2880 + 1960 = 4840. One box around both would have 74 *
        // 720 = 53280.
        Assert.Equal(4 * 720 + 70 * 28, places.Boxes.Sum(BoxSet.Area));
    }
}
