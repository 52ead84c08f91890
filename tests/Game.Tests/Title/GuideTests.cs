/*
 * Checks the two kinds of tutorial dialog, the finger that points at a control and the announcer
 * who speaks, and also the comics and loading tips. Most tests open a dialog over the fixture's
 * current scene, let it settle, and then compare rectangles or count answers. Door is the control
 * pointed at, and tests move it to force awkward layouts. Point runs a whole finger guide and
 * returns how often it answered, while Press sends raw input to a place on the screen, so that
 * whatever lies on top there receives it.
 */
using Quorvin.Scene;
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Title;

public sealed class GuideTests : GameFixture
{
    /// <summary>
    /// Looked up afresh at each use, so it belongs to whichever scene is current.
    /// </summary>
    SceneObject Door => SceneManager.I.CurrentScene!.Object.Find("scoutButton")!;

    /// <summary>
    /// Returns the number of answers the guide gave. One that ends on opening returns early;
    /// otherwise the back action must fail to close it, its highlight must follow the moved and
    /// enlarged target, and two clicks are made on the highlight.
    /// </summary>
    int Point(GuideFingerData data)
    {
        int answers = 0;
        TutorialGuideFingerDialog.OpenAsObservable(data).Subscribe(_ => answers++);
        // No dialog means that the guide has already ended, and the count shows whether it still
        // gave its answer.
        if (!game.Shows<TutorialGuideFingerDialog>()) return answers;
        game.Host.Seconds(0.6f);
        BackActionManager.I.BackAction();
        Assert.True(game.Shows<TutorialGuideFingerDialog>());
        // Moves and enlarges the real control while the guide is open; the highlight is a separate
        // object and has to catch up within two frames.
        Door.Rect.Position += new System.Numerics.Vector2(0, 30);
        Door.Rect.Scale = new(1.2f);
        game.Step(2);
        var copy = ((TutorialGuideFingerDialog)DialogManager.FrontDialog!).HighlightObject!;
        Assert.InRange((copy.Rect.ScreenPosition - Door.Rect.ScreenPosition).Length(), 0, 0.01f);
        Assert.Equal(1.2f, copy.Rect.OnScreen.Scale.X, 0.001f);
        copy.Get<Button>()!.Click();
        // The first click may already have taken the button away, hence the null check. If it is
        // still there, a second click must not add an answer.
        copy.Get<Button>()?.Click();
        return answers;
    }

    [Fact]
    public void The_finger_follows_its_control_and_one_press_ends_the_guide()
    {
        Assert.Equal(1, Point(new() { target = Door }));
        Assert.False(game.Shows<TutorialGuideFingerDialog>());
    }

    /// It may lie on its control.
    [Fact]
    public void A_press_on_the_finger_is_one_on_what_it_points_at()
    {
        int answers = 0;
        TutorialGuideFingerDialog.OpenAsObservable(new() { target = Door, direction = GuideFingerData.Direction.On, removeButtonEventListener = true })
            .Subscribe(_ => answers++);
        game.Host.Seconds(0.6f);
        // Aims at the finger itself, not at the door, and the answer must still come.
        Press(Screen.Flip(DialogManager.FrontDialog!.Object.InChildren<GuidedPress>()!.Object.Rect.Middle));
        Assert.Equal(1, answers);
    }

    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.Tab, Key.Tab, Key.Enter)]
    public void The_keyboard_alone_presses_what_the_finger_points_at(params Key[] keys)
    {
        int answers = 0;
        TutorialGuideFingerDialog.OpenAsObservable(new() { target = Door, removeButtonEventListener = true }).Subscribe(_ => answers++);
        game.Host.Seconds(0.6f);
        // Enter alone has to work without any key to select the control first, and two Tabs before
        // it must not lead the selection away to something else.
        foreach (var key in keys)
        {
            game.Host.World.Input.PressKey(key);
            game.Host.World.Input.LiftKey(key);
            game.Step(2);
        }
        Assert.Equal(1, answers);
    }

    [Fact]
    public void Wherever_the_announcer_stands_her_words_are_on_the_screen()
    {
        TutorialCommentaryDialog.Open([CommentaryData.Words("battingGuide1")]);
        game.Step(2);
        var screen = DialogManager.FrontDialog!.Object.Rect;
        var stands = DialogManager.FrontDialog.Object.AllInChildren<AnnouncerStand>(inactive: true);
        // The check on all stands below would pass on an empty list.
        Assert.NotEmpty(stands);
        // The overlap equals the panel's whole area only if no part of it sticks out. Inactive
        // stands are included, so positions not in use at the moment count too.
        Assert.All(stands, stand => Assert.Equal(stand.Panel.Size.X * stand.Panel.Size.Y, screen.Overlap(stand.Panel), 1f));
    }

    /// <summary>
    /// Takes the same coordinates as ScreenPosition; a rect's Middle has to go through Screen.Flip
    /// first. The press lasts one frame, and three more let its effects happen.
    /// </summary>
    void Press(System.Numerics.Vector2 place)
    {
        game.Host.World.Input.Move(place);
        game.Host.World.Input.Press();
        game.Step();
        game.Host.World.Input.Lift();
        game.Step(3);
    }

    /// Fast readers press there a second time.
    [Fact]
    public void What_lay_below_the_announcers_words_takes_no_press_until_it_has_been_seen()
    {
        int presses = 0;
        TutorialCommentaryDialog.Open([CommentaryData.Words("home1")]);
        game.Host.Seconds(0.6f);
        var place = Screen.Flip(Assert.Single(DialogManager.FrontDialog!.Object.AllInChildren<AnnouncerStand>()).Panel.Middle);
        // Added only after the dialog is up, exactly beneath the middle of the announcer's panel,
        // so that the press that closes the dialog falls on the same spot.
        AddButton("", place, () => presses++);
        Press(place);
        Assert.Null(DialogManager.FrontDialog);
        // Half a second after the closing, a press on the uncovered button still counts for
        // nothing; after about a second it counts. Changing the delay in the game beyond these
        // bounds breaks one of the two checks.
        game.Host.Seconds(0.5f);
        Press(place);
        Assert.Equal(0, presses);
        game.Host.Seconds(0.5f);
        Press(place);
        Assert.Equal(1, presses);
    }

    /// <summary>
    /// The press is swallowed only when both hold: the button has the Spends component and the
    /// pointer was already on it before the dialog came. A plain button, or a pointer that has
    /// moved there since, gets its press.
    /// </summary>
    [Theory]
    [InlineData("", true, 1)]
    [InlineData("Spends", false, 1)]
    [InlineData("Spends", true, 0)]
    public void A_press_beside_the_announcers_words_counts_unless_it_would_cost_something_by_accident(string component, bool wasThere, int counted)
    {
        int presses = 0;
        var place = new System.Numerics.Vector2(900, 520);
        AddButton(component, place, () => presses++);
        // The pointer has to be placed and a frame run before the dialog opens, since its place at
        // that moment is what the cases differ in. Otherwise it rests at 0, 0.
        game.Host.World.Input.Move(wasThere ? place : default);
        game.Step();
        TutorialCommentaryDialog.Open([CommentaryData.Words("home1")]);
        game.Host.Seconds(0.6f);
        Press(place);
        // The dialog closes in each case, whether or not the button beneath took the press as
        // well.
        Assert.Equal((null, counted), (DialogManager.FrontDialog, presses));
    }

    static void AddButton(string component, System.Numerics.Vector2 place, Action onPress)
    {
        var button = Layouts.Parse($"""<Button use="Common/PrimaryButton" component="{component}" />""").Copy(SceneManager.I.CurrentScene!.Canvas.Object);
        // The pivot goes first, so that the position set next is that of the button's centre.
        button.Rect.Pivot = new(0.5f);
        button.Rect.ScreenPosition = place;
        button.Get<Button>()!.OnClick(onPress);
    }

    [Fact]
    public void A_guide_that_nobody_could_end_ends_at_once()
    {
        using var log = new LogLines();
        // A bare object without a button, so nothing on it could be pressed to finish the guide.
        var nothing = SceneManager.I.CurrentScene!.Canvas.Object.AddChild("nothing");
        Assert.Equal(1, Point(new() { target = nothing }));
        // The second call gets a target that has been destroyed, which must end the same way
        // instead of leaving the player locked in. Each call logs one line.
        nothing.DestroyNow();
        Assert.Equal(1, Point(new() { target = nothing }));
        Assert.Equal(2, log.Lines.Count(line => line.Contains("[TutorialGuideFingerDialog]")));
    }

    [Fact]
    public void A_hand_beside_a_control_at_the_left_edge_comes_from_the_right()
    {
        // Puts the door's left edge 20 from the screen's: with a width of 200 and a pivot of 0.5,
        // x is 120 and the door begins at 20. That leaves no room for a hand on the left.
        Door.Rect.ScreenPosition = new(Door.Rect.Size.X * Door.Rect.Pivot.X + 20, 300);
        TutorialGuideFingerDialog.Open(new() { target = Door, direction = GuideFingerData.Direction.Beside });
        game.Step(2);
        var guide = (TutorialGuideFingerDialog)DialogManager.FrontDialog!;
        // The last child of the pointer is the part measured; it must not cover the highlighted
        // control at all.
        Assert.Equal(0, guide.Object.Find("pointer")!.Children[^1].Rect.Overlap(guide.HighlightObject!.Rect));
    }

    /// Neither the announcer nor the dark cover may hide it.
    [Theory]
    [InlineData(200, 120)]
    [InlineData(1080, 600)]
    [InlineData(200, 600)]
    [InlineData(640, 360)]
    public void What_is_spoken_of_can_be_seen(float x, float y)
    {
        var part = SceneManager.I.CurrentScene!.Canvas.Object.AddChild("part");
        (part.Rect.Size, part.Rect.ScreenPosition) = (new(220, 160), new(x, y));
        // The part is the second of three comments, so one tap on the next button leads to it,
        // coming from words that had nothing to avoid.
        TutorialCommentaryDialog.Open([CommentaryData.Words("home1"), CommentaryData.Parts(part), CommentaryData.Words("home1")]);
        game.Host.Seconds(0.6f);
        game.Tap("nextbutton");
        // The cover itself has to be clear for this comment, and the spotlight has to sit on the
        // part's centre.
        Assert.True(DialogManager.FrontDialog!.MaskObject!.Get<Shape>()!.Fill!.IsClear);
        Assert.Equal(part.Rect.Middle, DialogManager.FrontDialog.Object.AllInChildren<Spotlight>().Single().Rect.Middle);
        var stand = Assert.Single(DialogManager.FrontDialog!.Object.AllInChildren<AnnouncerStand>(), stand => stand.Object.ActiveInTree);
        Assert.Equal(0, stand.Hides(part.Rect));
    }

    /// If there is room elsewhere.
    [Theory]
    [InlineData(640, 80)]
    [InlineData(160, 80)]
    [InlineData(1120, 80)]
    public void What_lies_in_the_dark_beside_a_control_can_still_be_read_like_the_words_on_it(float x, float y)
    {
        var part = SceneManager.I.CurrentScene!.Canvas.Object.AddChild("part");
        (part.Rect.Size, part.Rect.ScreenPosition) = (new(300, 130), new(x, y));
        Door.Rect.ScreenPosition = new(640, 340);
        // Naming the part as readable is what asks the announcer to keep off it, though the finger
        // points at the door.
        TutorialGuideFingerDialog.Open(new() { target = Door, words = "home1", readable = [part] });
        game.Host.Seconds(0.6f);
        var stand = Assert.Single(DialogManager.FrontDialog!.Object.AllInChildren<AnnouncerStand>(), stand => stand.Object.ActiveInTree);
        Assert.Equal(0, stand.Hides(part.Rect));
        var words = DialogManager.FrontDialog.Object.Find<Text>("commentText");
        // Making way must not cost the text its room: at most 6 may spill out of the words' own
        // box.
        Assert.InRange(words.OverflowIn(words.Rect.Size), 0, 6);
    }

    /// The lessons themselves don't have to consider it.
    [Fact]
    public void The_announcer_stands_in_front_of_no_face()
    {
        // The KeptInSight component alone marks the face. The guide is not told of it and has to
        // find it in the scene.
        var face = SceneManager.I.CurrentScene!.Canvas.Object.AddChild("face").Add<KeptInSight>().Object;
        (face.Rect.Size, face.Rect.ScreenPosition) = (new(300, 300), new(300, 560));
        Door.Rect.ScreenPosition = new(640, 200);
        TutorialGuideFingerDialog.Open(new() { target = Door, words = "home1" });
        game.Host.Seconds(0.6f);
        Assert.Equal(0, Assert.Single(DialogManager.FrontDialog!.Object.AllInChildren<AnnouncerStand>()).Hides(face.Rect));
    }

    [Theory]
    [InlineData(60)]
    [InlineData(460)]
    [InlineData(640)]
    public void Long_words_on_a_control_stay_on_the_screen_and_beside_the_announcers(float x)
    {
        Door.Rect.ScreenPosition = new(x, 60);
        TutorialGuideFingerDialog.Open(new() { target = Door, words = "home1", announcer = CommentaryPosition.Right });
        game.Host.Seconds(0.6f);
        // The highlight may have no hint of its own, so one is added where needed, with words long
        // enough to make a wide balloon.
        var hint = ((TutorialGuideFingerDialog)DialogManager.FrontDialog!).HighlightObject!.GetOrAdd<Hint>();
        hint.Words = string.Join(' ', Enumerable.Repeat("Many more strikeouts.", 8));
        hint.Show();
        var canvas = hint.Object.InParents<Canvas>()!.Object;
        // The balloon is taken to be the canvas's last child, so it has to be fetched right after
        // the hint is shown.
        var balloon = canvas.Children[^1].Rect;
        // Keeps both sides on the screen: a balloon 400 wide may have its middle no further left
        // than 200, nor closer than 200 to the right edge.
        Assert.InRange(balloon.Middle.X, balloon.Width / 2, Screen.Width - balloon.Width / 2);
        Assert.Equal(0, balloon.Overlap(Assert.Single(canvas.AllInChildren<AnnouncerStand>()).Panel));
    }

    [Fact]
    public void The_comics_are_listed_by_number_and_turn_over_at_their_ends()
    {
        // Sorted by the digits and not by the letter, so x002 comes before b010. Of x002 and c002,
        // which share a number, only the first given remains.
        Assert.Equal(["a001", "x002", "b010"], OneFrameCartoonListScene.InOrder(["b010", "x002", "a001", "c002"]));
        OneFrameCartoonListScene.ChangeScene();
        game.Until(game.Shows<OneFrameCartoonListScene>);
        game.Tap("tipsComicTemplate");
        game.Host.Seconds(0.6f);
        Assert.Equal("1/8", game.Host.Find("pageText").Get<Text>()!.Value);
        // Going left from the first of eight leads round to the last.
        game.Tap("leftArrowButton");
        Assert.Equal("8/8", game.Host.Find("pageText").Get<Text>()!.Value);
        // The first back action only closes the comic and stays in the list's scene; the second
        // leaves for home.
        BackActionManager.I.BackAction();
        Assert.True(game.Shows<OneFrameCartoonListScene>());
        game.Host.Seconds(0.6f);
        BackActionManager.I.BackAction();
        game.Until(game.Shows<MyPageScene>);
    }

    [Fact]
    public void A_tip_shows_only_what_is_there()
    {
        // The loading screen holds the tips, so it has to be up, and a frame run, before the
        // setter can be found. Disposing the handler ends it.
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.AssetDownload);
        game.Step();
        var tips = game.Host.World.Scenes.Find<TipsSetter>()!;
        string[] all = ["Rest well", " <comic> 1 </comic> ", "<charaintro>5</charaintro>", "<comic>99</comic>", "<charaintro>x</charaintro>", ""];
        // Set reports whether the tip could be shown. Plain text and references to an existing
        // comic or character pass, even with spaces around the tag and number; an unknown number,
        // a non-number and an empty tip do not.
        Assert.Equal([true, true, true, false, false, false], all.Select(tips.Set));
    }
}
