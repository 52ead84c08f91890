/*
 * Drives a TestGame with random input and collects the type names of the dialogs or scenes it
 * reaches in the caller's set. Go alternates one action from Act with a few frames of the game.
 * All choices come from a single Random made from the seed, so another call to random anywhere
 * changes the rest of the walk.
 */
using System.Numerics;

namespace Quorvin;

/// A player who taps, drags and types at random, faster than the game responds.
sealed class RandomWalk(TestGame game, int seed, HashSet<string> seen)
{
    static readonly Key[] Keys = [Key.Escape, Key.Escape, Key.Enter, Key.Tab, Key.Left, Key.Right, Key.Up, Key.Down, Key.Space, Key.Q, Key.E];

    readonly Random random = new(seed);

    InputQueue Input => game.Host.World.Input;

    public void Go(int steps)
    {
        for (int i = 0; i < steps; i++)
        {
            Act();
            // Zero to two frames, so several actions can fall into the same one. About every tenth
            // step adds up to 59 more, which lets slower changes finish.
            game.Step(random.Next(3));
            if (random.Next(10) == 0) game.Step(random.Next(60));
            seen.Add(DialogManager.FrontDialog?.GetType().Name ?? SceneManager.I.CurrentScene?.GetType().Name ?? "");
        }
        // A drag leaves the pointer pressed, and the walk may end before another action lifts it.
        Input.Lift();
        game.Step();
    }

    void Act()
    {
        switch (random.Next(12))
        {
            case 0: Press(Keys[random.Next(Keys.Length)]); break;
            case 1: Input.Move(Anywhere()); break;
            case 2: Input.Lift(); break;
            case 3: Input.Turn(random.Next(-3, 4)); break;
            case 4: Input.Type(random.Next(2) == 0 ? "ゆい" : "7"); break;
            case 5:
                Input.Press();
                for (int i = 0; i < 4; i++) Input.Move(Anywhere());
                break;
            // Values 6 to 11, so half of the actions tap a widget, one to three times without a
            // frame between.
            default:
                Input.Move(Widget());
                for (int i = random.Next(1, 4); i > 0; i--)
                {
                    Input.Press();
                    Input.Lift();
                }
                break;
        }
    }

    void Press(Key key)
    {
        Input.PressKey(key);
        Input.LiftKey(key);
    }

    Vector2 Anywhere() => new(random.Next((int)Screen.Width), random.Next((int)Screen.Height));

    Vector2 Widget()
    {
        var widgets = game.Roots.SelectMany(root => root.AllInChildren<Selectable>()).ToArray();
        return widgets.Length > 0 ? widgets[random.Next(widgets.Length)].Rect.ScreenPosition : Anywhere();
    }
}
