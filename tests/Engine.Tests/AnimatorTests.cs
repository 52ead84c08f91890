/*
 * Checks the animator through small layouts whose controller text describes states, keys, calls
 * and transitions. Time passes only when a test moves the TestHost on, so positions and calls can
 * be compared at exact moments. The shared panel starts inactive, which lets a test prepare
 * triggers or callbacks before the first state begins. The last tests are about mistakes: the
 * layout parser and Controller.Parse have to explain them.
 */
namespace Quorvin.Engine;

public class AnimatorTests
{
    /// <summary>
    /// Times are in seconds. Go counts only in Idle, Close in any state, and rank=3 leads to Gold
    /// without a trigger. In has a prefix in its name, yet Is finds it by the last part.
    /// </summary>
    const string Panel = """
        <Listener component="Animator" size="10x10" active="false">
          <controller>
            Panel.In 0.5 -> Idle
              scale 0:0 0.5:1
              title.x 0:-40 0.5:0
              at 0.25 Hear half
              sets animating
            Idle 0.1 loop
              at 0.05 Hear tick
            Open 0.2
            Gold 0.2
            Out 0.2
              title.x 0:0 0.2:70
            on Go from Idle -> Open
            on Close -> Out
            when rank=3 -> Gold
          </controller>
          <Object name="title" size="10x10" />
        </Listener>
        """;

    readonly TestHost host = new();
    readonly SceneObject panel;
    readonly Animator animator;
    readonly Listener listener;

    public AnimatorTests()
    {
        panel = host.Show(Panel);
        (animator, listener) = (panel.Get<Animator>()!, panel.Get<Listener>()!);
    }

    [Fact]
    public void States_follow_each_other_and_call_out()
    {
        var states = new List<string>();
        // Notes a state only when it differs from the last one, so the list shows the order and
        // not the number of steps.
        host.World.Callbacks.Add(() =>
        {
            if (states.LastOrDefault() != animator.State) states.Add(animator.State);
        });
        panel.Active = true;
        // The first pose must be there on activation, before any step, or the panel would be seen
        // at full size for a moment.
        Assert.Equal((0, true, true), (panel.Rect.Scale.X, animator.Is("In"), animator.GetBool("animating")));
        // The panel is still in In, and Go leads on only from Idle. The trigger has to be kept
        // until then.
        animator.SetTrigger("Go");                  // waits until a state uses it
        // Fifteen steps are 0.25 seconds, half of In, so the scale is halfway from 0 to 1.
        host.Step(15);
        Assert.Equal(0.5f, panel.Rect.Scale.X, 2);
        host.Until(() => animator.Is("Open"), 20);
        Assert.False(animator.GetBool("animating"));
        host.Seconds(0.5f);
        // Open lasts 0.2 seconds and has no way out, so its time runs on past 1 while the state
        // stays.
        Assert.True(animator.NormalizedTime > 1);
        Assert.Equal(["Panel.In", "Idle", "Open"], states);

        animator.Play("Idle");
        host.Seconds(0.32f);
        // Idle repeats every 0.1 seconds, so 0.32 seconds contain the ticks at 0.05, 0.15 and
        // 0.25. The first visit to Idle was left before its tick.
        Assert.Equal(["half", "tick", "tick", "tick"], listener.Heard);
        animator.Speed = 0;
        float frozen = animator.NormalizedTime;
        host.Step();
        Assert.Equal(frozen, animator.NormalizedTime);
    }

    [Fact]
    public void Every_activation_begins_anew_with_what_was_set_for_it()
    {
        var title = panel.Find("title")!.Rect;
        float place = title.Position.X;
        // Set during the activation itself, and it must count: the panel goes to Gold instead of
        // playing In to its end.
        listener.OnActivation = () => animator.SetInt("rank", 3);
        panel.Active = true;
        host.Step();
        Assert.Equal("Gold", animator.State);

        listener.OnActivation = null;
        // As long as the rank is 3, its condition would lead back to Gold.
        animator.SetInt("rank", 1);
        animator.SetTrigger("Close");
        host.Seconds(0.3f);
        Assert.Equal(place + 70, title.Position.X, 2);
        // Keys are distances from the title's own place. A move made by other code has to become
        // part of that place, so In begins at 5 - 40 and not at -40.
        title.Position += new System.Numerics.Vector2(5, 0);
        panel.Active = false;
        panel.Active = true;
        // Switching off clears the parameters as well, so the rank is 0 again and not 1.
        Assert.Equal(("Panel.In", 0), (animator.State, animator.GetInt("rank")));
        Assert.Equal(place + 5 - 40, title.Position.X, 2);
    }

    /// Two alternating poses are never visible together.
    [Fact]
    public void What_comes_and_goes_does_so_at_its_keys()
    {
        var girl = host.Show("""
            <Object component="Animator">
              <controller>
                Stretch 2 loop
                  up.active 0:1 1:0
                  down.active 0:0 1:1
              </controller>
              <Object name="up" />
              <Object name="down" />
            </Object>
            """);
        host.Seconds(0.5f);
        // Active keys hold their value until the next key and aren't blended. At 0.5 seconds the
        // values from 0 still apply, and at 1.5 those from 1.
        Assert.Equal((true, false), (girl.Find("up")!.Active, girl.Find("down")!.Active));
        host.Seconds(1);
        Assert.Equal((false, true), (girl.Find("up")!.Active, girl.Find("down")!.Active));
    }

    [Fact]
    public void An_awaited_state_that_nobody_has_drawn_is_reached()
    {
        panel.Active = true;
        // The controller knows Out, but nothing leads there now, so that wait stays open. It has
        // no Fanfare, so the animator goes there by itself and whoever waits for it isn't held up
        // forever.
        var (drawn, missing) = (animator.WaitFor("Out"), animator.WaitFor("Fanfare", 1));
        host.Seconds(0.25f);
        Assert.False(missing.Done);
        host.Until(() => missing.Done, 25);
        Assert.True(animator.Is("Fanfare") && animator.NormalizedTime >= 1);
        Assert.False(drawn.Done);
    }

    [Fact]
    public void A_layout_names_the_animation_that_moves_nothing()
    {
        var fault = Assert.Single(Assert.Throws<LayoutException>(() => Layouts.Parse("""
            <Object>
              <Object component="Animator">
                <controller>
                  In
                    titel.alpha 0:0 1:1
                </controller>
                <Object name="title" />
              </Object>
            </Object>
            """)).Faults);
        // The fault is reported at the line of the controller element, the third of this layout,
        // and not at the line of the wrong name.
        Assert.Equal((3, "'Object' has no 'titel' to animate"), (fault.Line, fault.What));
    }

    /// <summary>
    /// Each text has one mistake, and only a part of the message is compared, so the rest of its
    /// wording may change.
    /// </summary>
    [Theory]
    [InlineData("In -> Out", "there is no state 'Out'")]
    [InlineData("alpha 0:0", "before the first state")]
    [InlineData("In\n alpha 0:0 1:1 outBak", "there is no easing 'outBak'")]
    [InlineData("In\n at 0.1 #other.Play", "not '#other.Play'")]
    [InlineData("In 0.2 0.3", "is no state")]
    public void A_mistake_is_explained(string controller, string explanation) =>
        Assert.Contains(explanation, Assert.Throws<FormatException>(() => Controller.Parse(controller)).Message);
}
