/*
 * Checks when hooks, steps, timers and streams run, and what ends them. Most tests show a Witness,
 * whose hooks write to a shared record, and compare that record after each Step. Others start work
 * on a component and then switch off, destroy or break something, to see what stops and what goes
 * on.
 */
using System.Collections;
using System.Runtime.CompilerServices;
using R3;

namespace Quorvin.Engine;

/// The order and timing of hooks and steps, on which every screen relies.
public class ObjectTests
{
    readonly TestHost host = new();

    [Fact]
    public void A_component_lives_through_its_hooks_in_order()
    {
        // Read returns the record and empties it. This first call drops what earlier tests left
        // behind.
        Witness.Read();
        var thing = host.Show("""<Witness label="a"><Witness label="b" /></Witness>""");
        Assert.Equal("a created, a enabled, b created, b enabled", Witness.Read());
        host.Step();
        // Each stage goes through all components before the next begins, so b has had its frame
        // before a is late. The start comes once only and is not repeated after switching off and
        // on.
        Assert.Equal("a started, b started, a frame, b frame, a late, b late", Witness.Read());
        thing.Active = false;
        host.Step();
        thing.Active = true;
        host.Step();
        Assert.Equal("a disabled, b disabled, a enabled, b enabled, a frame, b frame, a late, b late", Witness.Read());
        thing.Destroy();
        // Destroy leaves the object alive until the step, unlike DestroyNow.
        Assert.True(thing.Alive());
        host.Step();
        Assert.False(thing.Alive());
        Assert.EndsWith("a disabled, a destroyed, b disabled, b destroyed", Witness.Read());
    }

    [Fact]
    public void What_is_switched_off_in_time_does_not_wake()
    {
        Witness.Read();
        var sleeping = host.Show("""<Witness label="a" active="false" />""");
        host.Step();
        Assert.Equal("", Witness.Read());
        sleeping.Active = true;
        Assert.Equal("a created, a enabled", Witness.Read());
        sleeping.DestroyNow();
        Witness.Read();

        // The parent wakes first and switches off the part before its turn has come, so b must not
        // appear in the record at all.
        host.Show("""<Witness label="a" switchesOff="#part"><Witness label="b" name="part" /></Witness>""");
        host.Step();
        Assert.Equal("a created, a enabled, a started, a frame, a late", Witness.Read());
    }

    [Fact]
    public void Copies_refer_to_their_own_parts_and_a_move_is_silent()
    {
        var first = host.Show("""<Witness label="a" switchesOff="#part"><Object name="part" /></Witness>""");
        var second = first.Copy();
        // The reference inside the copied tree leads to the copy's own part and not to the part of
        // the first.
        Assert.Same(second.Find("part"), second.Get<Witness>()!.SwitchesOff);

        Witness.Read();
        // Moving from one active place to another must not disable and enable the component.
        second.MoveTo(host.Show("<Object />"));
        Assert.Equal("", Witness.Read());
    }

    [Fact]
    public void Steps_run_to_their_first_wait_at_once_and_end_with_their_object()
    {
        var seen = new List<string>();
        IEnumerator Inner()
        {
            seen.Add("inner");
            yield return null;
        }
        IEnumerator Steps()
        {
            try
            {
                seen.Add("first");
                yield return Inner();
                seen.Add("second");
                yield return Wait.Seconds(1);
                seen.Add("never");
            }
            finally { seen.Add("closed"); }
        }

        var thing = host.Show("""<Witness label="a" />""");
        var sequence = thing.Get<Witness>()!.Run(Steps());
        // Run has already gone through the nested steps up to their first wait, before any frame.
        Assert.Equal(["first", "inner"], seen);
        host.Step(2);
        Assert.Equal("second", seen[^1]);
        // The sequence is in its wait of one second. Switching off closes it at once, without a
        // step, and its finally block still runs.
        thing.Active = false;
        Assert.Equal("closed", seen[^1]);
        Assert.True(sequence.Done);
    }

    [Fact]
    public void Steps_that_begin_while_their_object_is_destroyed_end_as_well()
    {
        static IEnumerator Endless()
        {
            while (true) yield return null;
        }
        var witness = host.Show("""<Witness label="a" />""").Get<Witness>()!;
        Sequence? late = null;
        // What the component owns is disposed while it is being destroyed, so this starts a
        // sequence in the middle of that. If the running ones had been ended before, this one
        // would be left over.
        witness.Own(Disposable.Create(() => late = witness.Run(Endless())));
        witness.Object.DestroyNow();
        Assert.True(late!.Done);
    }

    /// A late answer may fill a list that has already been closed.
    [Fact]
    public void The_parts_of_what_is_gone_can_be_cleared()
    {
        var list = host.Show("<Object><Object /></Object>");
        list.DestroyNow();
        // Must neither throw nor revive anything, although the children went with their parent.
        list.DestroyChildren();
        Assert.True(list.Children.All(part => part.Destroyed));
    }

    /// <summary>
    /// The timer and the watch both fail in one step and are told in one exception, while the frame
    /// callback still runs. The second Step throws nothing, as the failed ones have ended, and
    /// brings the count to 2.
    /// </summary>
    [Fact]
    public void A_failure_ends_its_own_callback_alone_and_names_its_object()
    {
        int frames = 0;
        var thing = host.Show("""<Object name="screen"><Witness label="a" /></Object>""");
        var witness = thing.InChildren<Witness>()!;
        witness.After(0, () => throw new InvalidOperationException("timer"));
        witness.EveryFrame(() => frames++);
        witness.Watch(() => frames < 0, _ => throw new InvalidOperationException("watch"));
        var failure = Assert.Throws<AggregateException>(() => host.Step());
        Assert.Contains("screen/Witness: watch", failure.Message);
        Assert.Contains("timer", failure.Message);
        host.Step();
        Assert.Equal(2, frames);
    }

    [Fact]
    public void Streams_and_workers_keep_to_the_frames()
    {
        var thing = host.Show("""<Witness label="a" />""").Get<Witness>()!;
        int next = 0, posted = 0;
        thing.Own(Observable.NextFrame().Subscribe(_ => next++));
        var worker = new Thread(() => host.World.Post(() => posted++));
        worker.Start();
        // Waits for the worker, so the 0 below shows that the posted action awaits a frame and not
        // that the thread was slow.
        worker.Join();
        Assert.Equal((0, 0), (next, posted));
        host.Step();
        Assert.Equal((1, 1), (next, posted));
    }

    [Fact]
    public void Copies_show_the_same_kind_of_particles()
    {
        var first = host.Show("""<Particles kind="confetti" />""");
        // The kind was set by the layout, and the copy has to share that very object.
        Assert.Same(first.Get<Particles>()!.Kind, first.Copy().Get<Particles>()!.Kind);
    }

    [Fact]
    public void A_timer_that_was_stopped_holds_nobody()
    {
        var gone = StopTimer();
        GC.Collect();
        Assert.False(gone.IsAlive);
    }

    /// <summary>
    /// Not inlined, so that the holder is no longer kept by a local when the collection runs.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference StopTimer()
    {
        var holder = new object();
        // The timer is stopped long before its 10 minutes are over. A clock that kept it listed
        // until then would keep the holder too.
        host.World.Clock.CreateTimer(_ => { }, holder, TimeSpan.FromMinutes(10), Timeout.InfiniteTimeSpan).Dispose();
        return new(holder);
    }

    [Fact]
    public void Mistakes_in_a_layout_are_told_all_at_once_with_their_lines()
    {
        var faults = Assert.Throws<LayoutException>(() => Layouts.Parse("""
            <Witness lable="a">
              <Witnes />
              <Witness switchesOff="#nobody" />
              <Text size="1e30x20" />
              <Text fontSize="NaN" />
            </Witness>
            """)).Faults;
        // One mistake in each line: an unknown attribute, an unknown element, a name nobody has, a
        // size out of range and a number that is none. They are sorted first, because the order of
        // telling is left open.
        Assert.Equal([1, 2, 3, 4, 5], faults.Select(f => f.Line).Order());
    }
}
