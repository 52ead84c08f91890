namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Constant = Quorvin.Match.Game.Constant;
using Position = Quorvin.Model.Position;

/// The small figures on the field. The layout has a place for each.
public sealed partial class Figures : Component
{
    const float Halfway = 0.4f, CutOff = 0.35f, AtFeet = 0.08f; // of the way to her, and of somebody's height

    FigurePlace[] places = [];
    readonly List<FigurePlace> rows = []; // from the farthest to the nearest

    [Layout] readonly BatterPlace leftBatter = null!, rightBatter = null!;
    [Layout] readonly OnDeckPlace onDeckLeft = null!, onDeckRight = null!;

    [Layout] readonly Sound seSwing, sePitch, seBatOut, seBatHit, seBatHomerun, seBatBunt,
        seCatch, seCatchStrikeout, seError, seRun, seSliding, seThrow;

    /// How far the catcher moves aside for those who bat left, and whoever scores then.
    [Layout] readonly float catcherStep, homeStep;

    /// What everybody looks at: the plate, or where the ball flies.
    public Vector2 Watched { get; set; } = Depth.Plate;

    /// How much larger the eye will see those who are where the ball comes down.
    public float Closeness { get; set; } = 1;

    public bool IsBallInPlay => Watched != Depth.Plate;

    /// Off while a scene is on.
    public bool IsPlaySe { get; set; } = true;

    public bool HasBatter => Batter != null;

    public SceneObject? Batter => Seen(Batters).FirstOrDefault()?.Object;

    /// She is still on her way to the plate.
    public bool IsBatterEntering => Seen(Batters).Any(place => place.IsEntering);

    /// She has a walk, and is off to first base.
    public bool IsBatterOnHerWay => Seen(Batters).Any(place => !place.IsEntering && place.Rect.Position.Y > place.Spot.Y + Step);

    BatterPlace[] Batters => [leftBatter, rightBatter];

    protected override void OnCreated()
    {
        places = [.. Object.AllInChildren<FigurePlace>(inactive: true)];
        fielders = [.. places.OfType<FielderPlace>().OrderBy(place => place.Role)];
        rows.AddRange(places);
        Hide(places);
        Context.Displays.Figures = this;
    }

    protected override void OnStarted() => Rehearse();

    /// Whoever is nearer stands in front, wherever she runs.
    protected override void OnLateFrame()
    {
        for (int i = 1; i < rows.Count; i++)
            for (int at = i; at > 0 && rows[at].Rect.Position.Y > rows[at - 1].Rect.Position.Y; at--)
            {
                (rows[at - 1], rows[at]) = (rows[at], rows[at - 1]);
                rows[at - 1].Object.SiblingIndex = at - 1;
            }
    }

    /// Again and again, or the large pictures of scenes and duels take the place of figures that nobody has needed for a while.
    public void Rehearse()
    {
        if (World.Drawn && Context.GameData is { } match) Run(Rehearsal.Begin(match, this));
    }

    /// Whoever stands before this fielder and would hide her is gone at once, and so is a head without a body at the edge. In the outfield
    /// nobody else stands there without feet. All others stay.
    /// On its way back the eye finds everybody where she belongs as soon as she hides nobody.
    /// <param name="isFar">The eye is in the outfield.</param>
    /// <param name="share">How near the eye is.</param>
    /// <param name="leaves">It is on its way back.</param>
    /// <param name="edgeAt">The lower end of what is seen there.</param>
    public void MakeWayFor(FielderPlace? fielder, bool isFar, float share, Func<float, float> edgeAt, bool leaves)
    {
        float cutOff = isFar ? AtFeet : CutOff;
        foreach (var place in rows)
        {
            bool isCut = place.Rect.Position.Y + place.Rect.Height * place.Rect.Scale.Y * cutOff < edgeAt(place.Rect.Position.X);
            place.IsAway = place != fielder && share > Halfway
                && (isCut || fielder != null && (leaves ? place.IsAway && Hides(place, fielder) : place.IsAway || Hides(place, fielder)));
        }
    }

    static bool Hides(FigurePlace place, FielderPlace fielder) => place.Rect.Position.Y < fielder.Rect.Position.Y
        && place.Rect.Position.Y + place.Rect.Height * place.Rect.Scale.Y > fielder.Rect.Position.Y     // else she is seen over her head
        && MathF.Abs(place.Rect.Position.X - fielder.Rect.Position.X) < (place.Rect.Width * place.Rect.Scale.X + fielder.Rect.Width * fielder.Rect.Scale.X) / 2;

    /// Where somebody stands who bats from there. Who can do both bats left.
    public static Constant.RL BoxOf(Member? batter) => batter?.PlayerCharacter?.SkinCharacter?.battingHand == 0 ? Constant.RL.R : Constant.RL.L;

    public BatterPlace BoxPlaceOf(Member? batter) => BoxOf(batter) == Constant.RL.R ? rightBatter : leftBatter;

    /// Whoever is new at bat walks up first.
    public void ShowBatterPosture(Member? member, bool isPlayerTurn)
    {
        var place = BoxPlaceOf(member);
        if (place.IsEntering && place.Member?.id == member?.id) return;
        bool isNew = !place.Object.Active;
        ShowBatter(member, "BatterPosture", isPlayerTurn);
        if (!isNew || member == null) return;
        var deck = DeckOf(member);
        bool hasWaited = deck.Object.Active && deck.Member?.id == member.id;
        place.Enter(deck, hasWaited);
        if (hasWaited) deck.Object.Active = false;
    }

    /// Nobody sees her way to the plate.
    public void EndEntrance()
    {
        foreach (var place in Seen(Batters))
            if (place is { IsEntering: true, Member: { } member }) place.Set(member, "BatterPosture", place.IsAlly);
    }

    // On the side of her box, or she would walk across the field.
    OnDeckPlace DeckOf(Member? batter) => BoxPlaceOf(batter).Spot.X < Depth.Plate.X ? onDeckLeft : onDeckRight;

    /// Whoever bats next swings a few times beside the field. Next to a runner she would look like another one.
    public void ShowOnDeck(Member? member, bool isPlayerTurn)
    {
        var place = DeckOf(member);
        Hide(place == onDeckLeft ? onDeckRight : onDeckLeft);
        bool isBesideRunner = IsTaken(place == onDeckLeft ? Runner.Third : Runner.First);
        if (isBesideRunner) Hide(place);
        if (isBesideRunner || member == null || place.Object.Active && place.Member?.id == member.id) return;
        Show(place, member, "BatterOnDeck", isPlayerTurn);
        place.Practise();
    }

    public void HideOnDeck() => Hide(onDeckLeft, onDeckRight);

    /// As soon as it is seen what came of the play.
    public void CheerOnDeck(IUsableAtBat atBat)
    {
        foreach (var place in Seen([onDeckLeft, onDeckRight])) place.PoseLater(Story.EndOf(atBat), "RunnerReturn0");
    }

    public void ShowBatterBuntPosture(Member? member, bool isPlayerTurn) => ShowBatter(member, "BatterBuntPosture", isPlayerTurn);

    /// In the wait that follows, with the pitch.
    public void BeginSwing(Member? member)
    {
        if (BoxPlaceOf(member) is { Object.Active: true } batter) batter.BeginSwing();
    }

    public void ShowBatterSwing(Member? member, bool isPlayerTurn, bool isStrikeout, bool isSwingWithoutStrikeout, bool isMissHitting, bool isHomerun)
    {
        ShowBatter(member, isStrikeout ? "BatterMiss" : "BatterSwing", isPlayerTurn);
        if (isStrikeout || isSwingWithoutStrikeout) Se(seSwing);
        else Se(isMissHitting ? seBatOut : isHomerun ? seBatHomerun : seBatHit);
        if (isStrikeout) Se(seCatchStrikeout);
    }

    /// She stays at the plate.
    public void ShowBatterSwingInVain(Member? member, bool isPlayerTurn, bool isFoul)
    {
        ShowBatter(member, "BatterSwingInVain", isPlayerTurn);
        Se(isFoul ? seBatOut : seSwing);
    }

    public void ShowBatterBunt(Member? member, bool isPlayerTurn, bool isStrikeout, bool isSwingWithoutStrikeout)
    {
        ShowBatter(member, "BatterBunt", isPlayerTurn);
        if (isStrikeout) Se(seCatchStrikeout);
        else if (!isSwingWithoutStrikeout) Se(seBatBunt);
    }

    public void HideBatter() => Hide(Batters);

    void ShowBatter(Member? member, string motion, bool isPlayerTurn)
    {
        var place = BoxPlaceOf(member);
        bool batsLeft = place == leftBatter;
        Hide(batsLeft ? rightBatter : leftBatter);
        Show(place, member, motion, isPlayerTurn);
        // Whoever scores comes in on the other side of the plate.
        (PlaceOf(Position.Index.Catcher).Aside, home.Aside) = batsLeft ? (-catcherStep, homeStep) : (0, 0);
    }

    static void Show(FigurePlace place, Member? member, string motion, bool isAlly)
    {
        if (member == null)
        {
            Log.Error($"Nobody is there for the figure {place.Object.Name}");
            return;
        }
        place.Object.Active = true;
        place.Set(member, motion, isAlly);
    }

    static void Hide(params IEnumerable<FigurePlace> places)
    {
        foreach (var place in places) place.Object.Active = false;
    }

    static IEnumerable<T> Seen<T>(IEnumerable<T> places) where T : FigurePlace => places.Where(place => place.Object.ActiveInTree);

    /// Where nothing takes time, the sounds of seventy at-bats would be a rattle.
    public void Se(Sound se)
    {
        if (IsPlaySe && Sequence.Sequence.SpeedXTimeUnit > 0) AudioManager.I.PlaySe(se);
    }

    public void SeCatch() => Se(seCatch);
    public void SeRun() => Se(seRun);
}
