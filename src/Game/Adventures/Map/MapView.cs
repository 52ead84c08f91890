/*
 * Draws the current map from the journey's data in AdventureManager and lets the player pick a
 * square on it. CreateMap fills the board with squares and roads, so it has to run before the
 * refresh and highlight methods, which go over the squares already there. A tap stores the square
 * in SelectedSquare, where the map operations wait for it, read it and clear it. The coroutines
 * bring the pin, the end square's sprite and the scroll position in line with the journey's
 * current square.
 */
using System.Collections;
using Quorvin.Adventure;
using Quorvin.Model.Master;

namespace Quorvin.Scene.OrivelleAdventure.Map;

/// The map on which the company travels.
public sealed class MapView : Component
{
    const float CameraMoveBoundary = 100;

    [Layout] readonly Board board = null!;
    [Layout] readonly Pin pin = null!;
    [Layout] readonly HorizontalScroller horizontalScroller = null!;
    [Layout] readonly Button supportItemButton = null!;

    int currentMapId;

    /// The square that the player has chosen to go to.
    public Square? SelectedSquare { get; private set; }

    static AdventureManager Journey => AdventureManager.I;

    /// <summary>
    /// Before the first move the journey has no current square, so StartSquareId is looked up
    /// instead. Null when no square on the board has the id; the pin and the camera then stay put.
    /// </summary>
    Square? CurrentSquare => board.Squares.FirstOrDefault(square => square.Id == (Journey.CurrentAdventureSquare?.Id ?? AdventureSquare.StartSquareId));

    IEnumerable<Square> NextSquares
    {
        // From the start, every square in column 1 can come next; later, those that the current
        // square names in NextSquareIds.
        get
        {
            var here = Journey.CurrentAdventureSquare;
            return board.Squares.Where(square => here == null ? square.Column == 1 : here.NextSquareIds.Contains(square.Id));
        }
    }

    protected override void OnCreated()
    {
        pin.Object.Active = false;
        supportItemButton.OnOneClick(() => AdventureSupportItemDialog.Open(false));
    }

    /// Keeps a map that exists already.
    public void CreateMap()
    {
        var map = Journey.CurrentAdventureMap;
        if (map.MapId == currentMapId) return;
        currentMapId = map.MapId;
        board.Clear();
        foreach (var place in map.PlayerAdventureSquareList) board.Add(place);
        // The start square gets no turn, so Square.Column gives 0 for it, and the loop below joins
        // it to each square of column 1.
        board.Add(new(AdventureSquareCategory.Start, new AdventureSquare { adventureMapId = map.MapId, orderNumber = Board.MiddleRow }));
        foreach (var square in board.Squares)
        {
            square.ButtonAction = () => SelectedSquare = square;
            foreach (var next in board.Squares.Where(next => square.Column == 0
                ? next.Column == 1
                : square.PlayerAdventureSquare!.NextSquareIds.Contains(next.Id))) board.Connect(square, next, "pencil");
            if (square.PlayerAdventureSquare is { IsFinished: false }) square.Jump();
        }
        if (board.Squares.MaxBy(square => square.Column) is { } last) horizontalScroller.InitLimit(last.Rect.Position.X);
    }

    public void ResetSelectedSquare() => SelectedSquare = null;

    public void Refresh()
    {
        var next = NextSquares.ToHashSet();
        foreach (var square in board.Squares)
        {
            square.ChangeSprite(SpriteOf(square));
            square.Interactable = next.Contains(square);
        }
    }

    /// <summary>
    /// The Clear case holds for the current square alone; other Clear squares fall through to
    /// Unidentified. On arrival, EndingId 0 gives Next, and 7, say, gives Fin.
    /// </summary>
    SquareSpriteType SpriteOf(Square square) => square.PlayerAdventureSquare!.Category switch
    {
        AdventureSquareCategory.Start => SquareSpriteType.Start,
        AdventureSquareCategory.Event => SquareSpriteType.Event,
        AdventureSquareCategory.Match => SquareSpriteType.Match,
        AdventureSquareCategory.Scout => SquareSpriteType.Scout,
        AdventureSquareCategory.Reward => Journey.PlayedSquares.Any(played => played.id == square.Id) ? SquareSpriteType.RewardSecond : SquareSpriteType.Reward,
        AdventureSquareCategory.Clear when square == CurrentSquare => square.PlayerAdventureSquare.EndingId == 0 ? SquareSpriteType.Next : SquareSpriteType.Fin,
        _ => SquareSpriteType.Unidentified,
    };

    public void HighLightNextSquare()
    {
        foreach (var square in NextSquares) square.PunchScale(true);
    }

    public void ResetHighLight()
    {
        foreach (var square in board.Squares) square.PunchScale(false);
    }

    public IEnumerator RefreshPin()
    {
        if (CurrentSquare is { } here) yield return pin.MoveTo(here);
    }

    /// The destination of the last square stays hidden until the company arrives.
    public IEnumerator RefreshClearSquareSprite()
    {
        if (CurrentSquare is not { PlayerAdventureSquare.Category: AdventureSquareCategory.Clear } here) yield break;
        here.ChangeSprite(SpriteOf(here));
        here.Jump();
        AudioManager.I.PlaySe(Sound.GoalSquare);
        yield return Wait.While(() => here.Loading);
    }

    public IEnumerator RefreshScroll()
    {
        // Squares set jumping by CreateMap must land first. The pin's place then decides: at X 100
        // the camera stays, at 101 it goes to the current square.
        yield return Wait.While(() => board.Squares.Any(square => square.Loading));
        if (pin.Rect.Position.X > CameraMoveBoundary && CurrentSquare is { } here) horizontalScroller.SetCameraPosition(here.Rect.Position.X);
    }
}
