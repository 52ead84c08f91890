namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;
using Constant = Quorvin.Match.Game.Constant;
using Position = Quorvin.Model.Position;

/// The small figures on the field. The layout has a place for each of them.
public sealed partial class Figures : Component
{
    const float Halfway = 0.4f, CutOff = 0.35f, AtFeet = 0.08f; // as shares: of the way to her, and of a figure's height

    FigurePlace[] places = [];
    readonly List<FigurePlace> rows = []; // from the farthest to the nearest

    [Layout] readonly BatterPlace leftBatter = null!, rightBatter = null!;
    [Layout] readonly OnDeckPlace onDeckLeft = null!, onDeckRight = null!;

    [Layout] readonly Sound seSwing, sePitch, seBatOut, seBatHit, seBatHomerun, seBatBunt,
        seCatch, seCatchStrikeout, seError, seRun, seSliding, seThrow;

    /// How far the catcher moves aside for a left-handed batter, and how far a scoring runner does.
    [Layout] readonly float catcherStep, homeStep;

    /// The point that everybody looks at: the plate, or the ball in flight.
    public Vector2 Watched { get; set; } = Depth.Plate;

    /// The zoom that the camera will have where the ball comes down.
    public float Closeness { get; set; } = 1;

    public bool IsBallInPlay => Watched != Depth.Plate;

    /// Off during scenes.
    public bool IsPlaySe { get; set; } = true;

    public bool HasBatter => Batter != null;

    public SceneObject? Batter => Seen(Batters).FirstOrDefault()?.Object;

    /// The batter is still on her way to the plate.
    public bool IsBatterEntering => Seen(Batters).Any(place => place.IsEntering);

    /// The batter is on her way to first base after a walk.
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

    /// Closer figures are drawn in front of others.
    protected override void OnLateFrame()
    {
        for (int i = 1; i < rows.Count; i++)
            for (int at = i; at > 0 && rows[at].Rect.Position.Y > rows[at - 1].Rect.Position.Y; at--)
            {
                (rows[at - 1], rows[at]) = (rows[at], rows[at - 1]);
                rows[at - 1].Object.SiblingIndex = at - 1;
            }
    }

    /// Called repeatedly, because the large pictures of scenes and duels displace those of figures that weren't needed for a
    /// while.
    public void Rehearse()
    {
        if (World.Drawn && Context.GameData is { } match) Run(Rehearsal.Begin(match, this));
    }

    /// Hides figures that would cover this fielder, and those of whom only the head would be visible at the lower edge. In the
    /// outfield, figures without visible feet are hidden, too. When the camera returns, hidden figures reappear as soon as they
    /// no longer cover her.
    /// <param name="isFar">Whether the camera is in the outfield.</param>
    /// <param name="share">How close the camera is.</param>
    /// <param name="leaves">Whether the camera is on its way back.</param>
    /// <param name="edgeAt">The lower edge of the visible field.</param>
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
        && place.Rect.Position.Y + place.Rect.Height * place.Rect.Scale.Y > fielder.Rect.Position.Y     // otherwise the fielder is visible above her head
        && MathF.Abs(place.Rect.Position.X - fielder.Rect.Position.X) < (place.Rect.Width * place.Rect.Scale.X + fielder.Rect.Width * fielder.Rect.Scale.X) / 2;

    /// The batter's side of the plate. Switch hitters bat left.
    public static Constant.RL BoxOf(Member? batter) => batter?.PlayerCharacter?.SkinCharacter?.battingHand == 0 ? Constant.RL.R : Constant.RL.L;

    public BatterPlace BoxPlaceOf(Member? batter) => BoxOf(batter) == Constant.RL.R ? rightBatter : leftBatter;

    /// A new batter walks up to the plate first.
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

    /// Puts the batter at the plate at once.
    public void EndEntrance()
    {
        foreach (var place in Seen(Batters))
            if (place is { IsEntering: true, Member: { } member }) place.Set(member, "BatterPosture", place.IsAlly);
    }

    // On the side of her batter's box, so that she doesn't cross the field.
    OnDeckPlace DeckOf(Member? batter) => BoxPlaceOf(batter).Spot.X < Depth.Plate.X ? onDeckLeft : onDeckRight;

    /// The next batter takes practice swings beside the field. She is hidden next to a runner, because she would look like a
    /// second one.
    public void ShowOnDeck(Member? member, bool isPlayerTurn)
    {
        var place = DeckOf(member);
        Hide(place == onDeckLeft ? onDeckRight : onDeckLeft);
        bool isBesideRunner = IsTaken(place == onDeckLeft ? Runner.Third : Runner.First);
        if (isBesideRunner) Hide(place);
        if (isBesideRunner || member == null || place.Object.Active && place.Member?.id == member.id) return;
        Show(place, member, "BatterOnDeck", isPlayerTurn);
        place.Practice();
    }

    public void HideOnDeck() => Hide(onDeckLeft, onDeckRight);

    /// She cheers as soon as the result of the play is visible.
    public void CheerOnDeck(IUsableAtBat atBat)
    {
        foreach (var place in Seen([onDeckLeft, onDeckRight])) place.PoseLater(Story.EndOf(atBat), "RunnerReturn0");
    }

    public void ShowBatterBuntPosture(Member? member, bool isPlayerTurn) => ShowBatter(member, "BatterBuntPosture", isPlayerTurn);

    /// During the next wait, together with the pitch.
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

    /// The batter stays at the plate.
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
        // Runners score on the side of the plate that the batter leaves free.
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

    /// If plays take no time, the sounds of all at-bats would overlap.
    public void Se(Sound se)
    {
        if (IsPlaySe && Sequence.Sequence.SpeedXTimeUnit > 0) AudioManager.I.PlaySe(se);
    }

    public void SeCatch() => Se(seCatch);
    public void SeRun() => Se(seRun);
}
