namespace Quorvin.Match.Game.Play;

using System.Collections;
using System.Numerics;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene;
using Constant = Quorvin.Match.Game.Constant;

/// Shows the pitch over the pitcher's shoulder. The result is shown from behind the plate again.
public sealed class MoundView : Component
{
    const float Appears = 0.15f; // in seconds

    // As shares of the wait for a pitch.
    const float RaisesArm = 0.28f, LetsGo = 0.45f, FollowsThrough = 0.56f;

    const float Near = 1.2f, Far = 0.7f, Rise = 16; // for the ball

    const float Peeps = 46; // the umpire looks past the catcher, on the side away from the batter

    // For right-handers, on the screen.
    static readonly Vector2 Hand = new(92, 196), Mitt = new(774, -352), Away = new(170, 420);

    [Layout] readonly SceneObject view = null!, rain = null!;
    [Layout] readonly FigurePlace pitcher = null!, catcher = null!, leftBatter = null!, rightBatter = null!;
    [Layout] readonly Rect ball = null!, umpire = null!;
    [Layout] readonly Image sky = null!, trees = null!, ground = null!;
    [Layout] readonly Shape heights = null!;

    /// Scenery that is drawn for bright days and needs a tint otherwise.
    [Layout] readonly Visual[] scenery = [];
    [Layout] readonly Cloth[] banners = [];

    Engine.Sequence? flight, entrance;
    Picture? shown;     // the field that the current scenery belongs to

    public bool IsOpen => view.Active;

    FigurePlace Batter => rightBatter.Object.Active ? rightBatter : leftBatter;

    protected override void OnCreated()
    {
        Context.Displays.MoundView = this;
        Furnish();
    }

    // Only called when the light has changed, because the pictures take longer than a frame.
    void Furnish()
    {
        var (field, _) = MatchCommonBg.FieldNow;
        if (ground.Picture != null && field == shown) return;
        shown = field;
        sky.Picture = Ground.SkyOf(field, Ground.Board);
        heights.Color = Ground.HeightsOf(field);
        (ground.Picture, trees.Picture) = Ground.BehindPlate(field);
        var light = Ground.LightOn(field);
        foreach (var part in scenery) part.Color = light;
        foreach (var banner in banners) banner.Shine(light, 0);
        foreach (var part in (Image[])[sky, trees, ground]) HeadStart.DrawPictures(part.Object, inactive: true);
    }

    public void Open(Member onMound, Member behindPlate, Member atBat, bool isOwnBatter)
    {
        Furnish();
        rain.Active = MatchCommonBg.SkyOf(Context.GameData!.weather) == MatchCommonBg.CompressedWeather.Rainy;
        bool batsRight = Figures.BoxOf(atBat) == Constant.RL.R;
        (rightBatter.Object.Active, leftBatter.Object.Active, ball.Object.Active) = (batsRight, !batsRight, false);
        umpire.Position = new(catcher.Post.X + (batsRight ? -Peeps : Peeps), umpire.Position.Y);
        view.Active = true;
        pitcher.Set(onMound, "DefenseTurns", !isOwnBatter);
        catcher.Set(behindPlate, "CatcherAwaitsPitch", !isOwnBatter);
        Batter.Set(atBat, "BatterOnDeck", isOwnBatter);
        view.Get<Group>()!.Alpha = 0;
        entrance?.Stop();
        entrance = Run(Appear());
    }

    /// The field stays visible until workers have drawn all three figures, because otherwise some would be missing. If the
    /// pitcher has changed her pose by then, the drawing starts again.
    IEnumerator Appear()
    {
        for (var drawn = HeadStart.DrawPictures(view); !drawn.IsCompleted || !pitcher.IsSeen || !catcher.IsSeen || !Batter.IsSeen;) yield return null;
        if (!IsOpen) yield break;
        view.Get<Group>()!.FadeTo(1, Appears).Then(() =>
        {
            if (!IsOpen) return;        // if the player has just asked for a stop, she wants to see the field
            Context.Cameras?.ShowsField = false;
            Context.Displays.Figures?.EndEntrance();
        });
    }

    public void Close()
    {
        if (!IsOpen) return;
        view.Active = false;
        Context.Cameras?.ShowsField = true;
    }

    protected override void OnFrame()
    {
        if (IsOpen && (Speed.IsWaiting || Context.Sequence?.DramaViewEnable != false)) Close();
    }

    /// During the next wait.
    public void Pitch()
    {
        if (!IsOpen) return;
        Again(Batter, "BatterOnDeck");
        Again(catcher, "CatcherAwaitsPitch");
        Fly(Throw());
    }

    public void BeginSwing()
    {
        if (IsOpen) Batter.PoseLater(Story.BatterSwings, "BatterMeetsPitch");
    }

    /// The batter misses the ball or hits a foul.
    public void SwingInVain(bool isFoul)
    {
        if (!IsOpen) return;
        Again(Batter, "BatterPractices");
        if (!isFoul) return;
        Again(catcher, "CatcherAwaitsPitch");
        Fly(Foul());
    }

    static void Again(FigurePlace place, string motion)
    {
        if (place.Member is { } member) place.Set(member, motion, place.IsAlly);
    }

    void Fly(IEnumerator way)
    {
        flight?.Stop();
        flight = Run(way);
    }

    IEnumerator Throw()
    {
        var pitch = new Beat();
        Again(pitcher, "DefenseTurns");
        while (pitch.Share < RaisesArm) yield return null;
        Again(pitcher, "DefensePoints");
        while (pitch.Share < LetsGo) yield return null;
        bool isLeft = pitcher.Member?.PlayerCharacter?.SkinCharacter?.throwingHand > 0, follows = false;
        var hand = pitcher.Post + (isLeft ? Hand with { X = -Hand.X } : Hand);
        ball.Object.Active = true;
        while (pitch.Share < 1)
        {
            if (!follows && pitch.Share >= FollowsThrough)
            {
                Again(pitcher, "PitcherFollowsThrough");
                follows = true;
            }
            // The ball seems slower as it gets farther away.
            float way = pitch.Within(LetsGo, 1), seen = 1 - (1 - way) * (1 - way);
            (ball.Position, ball.Scale) = (Vector2.Lerp(hand, Mitt, seen) + new Vector2(0, 4 * Rise * way * (1 - way)), new(float.Lerp(Near, Far, seen)));
            yield return null;
        }
        ball.Object.Active = false;
        Again(catcher, "CatcherShowsPitch");
    }

    IEnumerator Foul()
    {
        var away = Batter == rightBatter ? Away : Away with { X = -Away.X };
        ball.Object.Active = true;
        for (var play = new Beat(); play.Share < 1;)
        {
            (ball.Position, ball.Scale) = (Mitt + away * play.Share, new(Far));
            yield return null;
        }
        ball.Object.Active = false;
    }
}
