namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using System.Numerics;
using Quorvin.Characters;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Play;
using Quorvin.Scene;

/// One scene about a batted ball. Its layout has one animation for a batter who is safe and one for a batter who is out.
public sealed partial class BallisticAnimation : Component
{
    const int RightHand = 0;
    const float WideWindow = 200; // how much more may be visible on each side in a wide window

    [Layout] readonly DressedFigure[] batter = null!, first = null!, defenceCharacter = null!, catcher = null!;

    /// The places of the runners who score, with all their animations.
    [Layout] readonly SceneObject[] homecomers = null!;

    [Layout] readonly DressedFigure? pitcher, onFirst, onSecond;

    /// Where a fielder with the ball has her feet. The picture of the field is moved to match her position.
    [Layout] readonly Vector2 standsAt;

    /// How far the view follows her throw. What belongs to first base stays in place.
    [Layout] readonly float follows;
    [Layout] readonly SceneObject eye = null!;
    [Layout] readonly SceneObject? fielder, ballWay;

    /// False if there would be no room for the words on the other side.
    [Layout] readonly bool turnsForLeft = true;

    /// Poses in which the batter, seen from close by, looks after the ball and celebrates. The ones that suit her best are used.
    [Layout] readonly IPosed[] watching = [], rejoicing = [];
    [Layout] readonly Image field = null!;

    /// The picture of the field ends near first (1) and third (-1). There these continue it: its mirror image, and the ground in
    /// front.
    [Layout] readonly int side;
    [Layout] readonly Image beside = null!, besideGround = null!;

    /// The fence of this stadium from close by, for plays that happen there.
    [Layout] readonly Image? wall;
    [Layout] readonly Crowd crowd = null!;

    /// Scenery that is drawn for bright days and needs a tint otherwise.
    [Layout] readonly Visual[] scenery = [];
    [Layout] readonly SceneObject play = null!;
    [Layout] readonly SceneObject rain = null!, rainLight = null!;

    IPosed? feeling;
    float away, moved, eyeHome;

    Animator Animator => Get<Animator>()!;

    public bool OnResultTiming { get; private set; }

    /// The infielder has the ball and throws it.
    public bool IsThrown => defenceCharacter is [.., var throws] && throws.Object.ActiveInTree;

    /// The whole scene is mirrored.
    public bool IsTurned { get; private set; }

    static (Picture? Picture, bool NeedsTint) Field => MatchCommonBg.FieldNow;

    /// Has a worker draw the field in the size of this scene.
    public void Prepare()
    {
        if (World.Current.Drawn) Field.Picture?.Prepare(field.Rect.Size * field.SharpUntil * World.Current.PixelScale);
    }

    public void Set(Argument argument)
    {
        ShowGround(argument.DefenceCharacter);
        Get<ResultTimingNotifier>()!.Set(() =>
        {
            OnResultTiming = true;
            crowd.Cheer(argument.IsPlayerTurn == argument.IsSafe);
        });
        crowd.IsWorried = argument.IsPlayerTurn != argument.IsSafe;
        Animator.SetBool("isThrough", argument.IsSafe);
        DressAll(argument);
        if (LookOf(argument.Batter) != null) ShowFeelings(argument.Batter!.PlayerCharacter!, argument);
    }

    void ShowGround(PlayerBase? withBall)
    {
        (field.Picture, rainLight.Active) = Field;
        Prepare();
        if (side != 0) ShowBeside();
        if (standsAt != default && Context.Displays.Figures?.FielderOf(withBall) is { } post) ComeTo(post);
        if (wall != null)
        {
            wall.Picture = Ground.WallOf(field.Picture);
            if (World.Drawn) wall.Picture?.Prepare(wall.Rect.Size * World.PixelScale);
        }
        foreach (var part in scenery) part.Color = Ground.LightOn(field.Picture);
        rain.Active = MatchCommonBg.SkyOf(Context.GameData!.weather) == MatchCommonBg.CompressedWeather.Rainy;
    }

    void DressAll(Argument argument)
    {
        // Away from the bases the scene can be mirrored for a left-hander.
        int? hand = defenceCharacter.Length > 0 ? LookOf(argument.DefenceCharacter)?.throwingHand : LookOf(argument.Batter)?.battingHand;
        IsTurned = turnsForLeft && first.Length == 0 && catcher.Length == 0 && hand > RightHand;
        if (IsTurned) play.Rect.Scale = new(-1, 1);
        Arrangement.Vary(Object);
        Dress(batter, argument.Batter, argument.IsPlayerTurn, !IsTurned);
        Dress(first, argument.First, !argument.IsPlayerTurn, !IsTurned);
        Dress(defenceCharacter, argument.DefenceCharacter, !argument.IsPlayerTurn, !IsTurned);
        Dress(catcher, argument.Catcher, !argument.IsPlayerTurn, turns: false);
        foreach (var (i, place) in homecomers.Index())
        {
            place.Active = i < argument.Homecomers.Count;
            if (place.Active) Dress(place.AllInChildren<DressedFigure>(inactive: true), argument.Homecomers[i], argument.IsPlayerTurn, turns: false);
        }
        if (pitcher != null) Dress([pitcher], argument.OnMound, !argument.IsPlayerTurn, !IsTurned);
        if (onFirst != null) Dress([onFirst], argument.OnFirst, argument.IsPlayerTurn, !IsTurned);
        if (onSecond != null) Dress([onSecond], argument.OnSecond, argument.IsPlayerTurn, !IsTurned);
    }

    void ShowFeelings(Model.ICharacter girl, Argument argument)
    {
        IPosed[] hers = [.. new[] { watching, rejoicing }.Where(places => places.Length > 0)
            .Select(places => Feelings.Choose(places, girl, Context.Sequence?.InningIndex ?? 0, argument.Joys))];
        feeling = hers.LastOrDefault();
        foreach (var pose in hers)
        {
            pose.Shot = FieldLight.Nearby(Felt(pose.Shot.Of(girl, argument.IsPlayerTurn), girl) with { Mirrored = false });
            HeadStart.DrawPictures(pose.Object, inactive: true);
        }
    }

    /// Each girl shows joy and sorrow in her own way. If the pose needs open eyes, they stay open.
    static Shot Felt(Shot shot, Model.ICharacter girl) => shot switch
    {
        { Expression: "laugh", Eyes: null } => Bearing.Glad(shot, girl.SkinCharacter!),
        { Expression: "sad" } => DuelFaces.Show(shot, DuelFaces.Of(girl).Sorry),
        _ => shot,
    };

    void ComeTo(FielderPlace place)
    {
        var (ground, stands) = (field.Rect, standsAt * new Vector2(1, -1));
        var corner = ground.Position + ground.Size * (new Vector2(0, 1) - ground.Pivot);
        var spot = corner + (place.Post - new Vector2(0, Ground.Top)) * ground.Width / Screen.Width;
        if (follows == 0)
        {
            var (seen, reach) = (corner + stands - spot, ground.Size - Screen.Size);
            ground.Position += new Vector2(Math.Clamp(seen.X, WideWindow - reach.X, -WideWindow), Math.Clamp(seen.Y, 0, reach.Y)) - corner;
            return;
        }
        away = spot.X - stands.X;
        fielder!.Rect.Position += new Vector2(away, 0);
        (eyeHome, moved) = (eye.Rect.Position.X, 0);
        Follow();
    }

    protected override void OnLateFrame()
    {
        if (away != 0) Follow();
    }

    /// The closer the view is to first base, the shorter the rest of the way.
    void Follow()
    {
        float left = away * (1 - (eye.Rect.Position.X - eyeHome) / follows), step = left - moved;
        field.Rect.Position -= new Vector2(step, 0);
        play.Rect.Position -= new Vector2(step, 0);
        ballWay!.Rect.Position += new Vector2(step, 0);
        moved = left;
    }

    void ShowBeside()
    {
        beside.Picture = field.Picture;
        if (Ground.Beside(field.Picture, side) is not { } ground) return;
        besideGround.Picture = ground;
        besideGround.Rect.Height = besideGround.Rect.Width * ground.Size.Y / ground.Size.X;
        if (World.Drawn) ground.Prepare(besideGround.Rect.Size * World.PixelScale);
    }

    static Model.Master.Character? LookOf(PlayerBase? player) => player?.PlayerCharacter?.SkinCharacter;

    static void Dress(IEnumerable<DressedFigure> figures, PlayerBase? player, bool isOwn, bool turns)
    {
        foreach (var figure in figures)
        {
            figure.SetPlayer(player?.PlayerCharacter, isOwn, turns);
            figure.Prepare(); // also prepares her next pose
        }
    }

    /// The fielders show that the play has failed.
    public void Regret()
    {
        foreach (var fielder in first.Concat(defenceCharacter).Concat(catcher)) fielder.Expression = "sad";
    }

    /// <param name="showResult">Whether there is time to read the result.</param>
    public IEnumerator PlayAsync(bool showResult)
    {
        Object.Active = true;
        if (feeling != null) Feelings.See(feeling.Pose);
        yield return LayoutWait.For(Animator, showResult ? "Finish" : "Result");
    }
}
