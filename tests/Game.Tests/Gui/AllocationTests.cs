/*
 * Measures how many bytes a frame allocates on average, for a page at rest and for a list being
 * scrolled. Both tests prepare a screen and hand it to BytesPerFrame, which lets it settle before
 * it counts.
 */
using System.Numerics;

namespace Quorvin.GUI;

/// Garbage collection mustn't make a screen stutter.
public class AllocationTests
{
    const int Frames = 200, Most = 300;

    readonly TestHost host = new();

    long BytesPerFrame(Action? act = null)
    {
        // Work done once, such as filling caches, should be over before the count begins.
        host.Step(100);
        // Counts this thread alone, so tests running beside it don't disturb the result.
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Frames; i++)
        {
            act?.Invoke();
            host.World.Step(1 / 60f);
        }
        return (GC.GetAllocatedBytesForCurrentThread() - before) / Frames;
    }

    [Fact]
    public void A_still_page_allocates_next_to_nothing()
    {
        host.World.Scenes.Load("Widgets");
        Assert.InRange(BytesPerFrame(), 0, Most);
    }

    [Fact]
    public void A_list_scrolls_without_allocating()
    {
        var list = host.Show("""
            <ScrollView at="0,0" size="800x600" component="Shape ScrollListPool" itemSource="#row" spacing="12">
              <Object name="viewport" component="Mask"><Object name="content" /></Object>
              <Button name="row" template="true" use="Common/ListRow" title.value="Title" slot.active="true" gauge.active="true" />
            </ScrollView>
            """).Get<ScrollListPool>()!;
        list.SetItemCount(1000);
        var content = list.Get<ScrollView>()!.Content!;
        Assert.InRange(BytesPerFrame(() => content.Position += new Vector2(0, 20)), 0, Most);
        // Guards against a list that allocates nothing because it didn't move: 200 frames of 20
        // make a way of 4000.
        Assert.True(list.CurrentStartIndex > 30);
    }
}
