/*
 * Draws the chart of the current adventure one route at a time, limited to nodes whose trigger
 * endings the player has cleared, plus dummies for their hidden successors. Enter starts at route
 * 0. ShowChart pushes each route it draws onto a stack, so the top is the page on display and the
 * one beneath it is where the reverse square leads. The reverse square and route changes draw
 * their page behind a loading cover.
 */
using System.Collections;
using Quorvin.Adventure;
using Quorvin.Dialog.AdventureSkitEventDialog;
using Quorvin.Model.Master;
using Quorvin.Scene.OrivelleAdventure.Map;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// All routes that the player has taken, page by page. A tap replays a story.
public sealed class ChartCheckView : Component, IOrivelleAdventureView
{
    readonly Stack<int> routes = [];

    [Layout] readonly Board board = null!;
    [Layout] readonly HorizontalScroller horizontalScroller = null!;
    [Layout] readonly TemplatePathPresenter background = null!;

    /// Leads to the previous page.
    [Layout] readonly Square reverseSquare = null!;

    protected override void OnCreated() => reverseSquare.ButtonAction = () =>
    {
        // The first Pop drops the page on display, the second takes the one before it, which
        // ShowChart pushes again. With 0 and then 2 on the stack, both come off and 0 goes back
        // on.
        routes.Pop();
        World.Sequences.Run(ShowChartWithTransition(routes.Pop()));
    };

    public void Enter()
    {
        Object.Active = true;
        ShowChart(0);
    }

    public void Exit()
    {
        Object.Active = false;
        // Otherwise the next Enter would find old pages beneath route 0 and offer a way back to
        // them.
        routes.Clear();
    }

    void ShowChart(int route)
    {
        // Peeked before the push below, so this is the page that led here. On the first page the
        // stack is empty and the square is hidden.
        reverseSquare.Object.Active = routes.TryPeek(out int before);
        if (reverseSquare.Object.Active) reverseSquare.ChangeRouteSprite(before);
        routes.Push(route);
        background.Object.Active = false;
        background.TemplatePath = Player.Adventure.Current?.MasterAdventure?.AdventureMaps.ElementAtOrDefault(route)?.BgPath ?? AdventureMap.DefaultBgPath;
        background.Object.Active = true;

        var known = AdventureManager.I.Album.ClearedEndingInfos.Select(info => info.adventureEndingId).ToHashSet();
        var revealed = Manager.Master.AdventureChartNode.GetChartByAdventureId(Player.Adventure.Current?.adventureId ?? 0)
            .Where(node => node.route == route && node.TriggerEndingIds.Any(known.Contains)).ToList();
        board.Clear();
        // With nothing revealed there is no chart to draw, and closing the dialog does the same as
        // the scene's back key.
        if (revealed.Count == 0)
        {
            DialogUtil.ShowOkDialog(Localize.I.Get("AdventureChart"), Localize.I.Get("AdventureChartWithoutNode"),
                () => SceneManager.I.CurrentScene?.SceneBackKeyDelegate());
            return;
        }
        // The hidden successors become squares too, so that roads can lead to them.
        var squares = revealed.Concat(GetExtraNodeList(revealed, route)).Select(node => board.Add(null, node)).ToList();
        foreach (var square in squares)
        {
            Show(square, square.AdventureChartNode!);
            // Roads run only towards a later column and never start at a blank square. A successor
            // on another route has no square on this page and so gets no road.
            foreach (var next in squares.Where(next => next.Column > square.Column && square.AdventureChartNode!.NodeType != NodeType.Blank
                && square.AdventureChartNode.AllNextNodeIds.Contains(next.Id)))
                board.Connect(square, next, $"page-{route + 1}");
        }
        // Squares in columns 0, 1 and 1 make two distinct columns, which turns scrolling off. From
        // three columns on, the rightmost square sets the limit.
        if (squares.Select(square => square.Column).Distinct().Count() < 3) horizontalScroller.SetDisable();
        else horizontalScroller.InitLimit(squares.Max(square => square.Rect.Position.X));
        horizontalScroller.SetCameraPosition(0);
    }

    /// The next nodes that are still hidden, without their contents.
    public static IEnumerable<AdventureChartNode> GetExtraNodeList(IReadOnlyCollection<AdventureChartNode> originList, int route) =>
        originList.SelectMany(node => node.AllNextNodeIds).Distinct().Where(id => originList.All(node => node.id != id))
            .Select(Manager.Master.AdventureChartNode.Get).OfType<AdventureChartNode>().Where(node => node.route == route)
            .Select(node => node.CreateDummyNode());

    void Show(Square square, AdventureChartNode node)
    {
        square.Interactable = node.NodeType != NodeType.Blank;
        if (node.NodeType == NodeType.RouteChange)
        {
            square.ChangeRouteSprite(node.NextRoute);
            square.ButtonAction = () => World.Sequences.Run(ShowChartWithTransition(node.NextRoute));
            return;
        }
        square.ChangeSprite(node.NodeType switch
        {
            NodeType.Event => SquareSpriteType.Event,
            NodeType.Ending => SquareSpriteType.Fin,
            _ => SquareSpriteType.Blank,
        });
        // Null clears an action that the square may still hold from another page, because the
        // board reuses its squares.
        square.ButtonAction = node.NodeType == NodeType.Blank ? null : () => AdventureSkitEventDialog.Ask(new(node.skitId));
    }

    IEnumerator ShowChartWithTransition(int route)
    {
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.RightInTransition);
        yield return cover.WaitForShown();
        // The sequence runs in World.Sequences and not on this component, so the view may be gone
        // once the cover is up.
        if (!Destroyed) ShowChart(route);
    }
}
