/*
 * Builds the tactics board from the database and keeps its nodes, lines and panels in step with
 * what is unlocked. Init runs Build, which has to fill and arrange the grid first, because icons
 * and connectors take their screen positions from its cells. The lookup tables filled on the way
 * lead from a node id to its place, icon and connector, and the refresh methods use them without
 * creating parts again. Clicks and the list both select through OnNodeSelected, and opening the
 * detail panel or the list slides the other one out.
 */
using System.Collections;
using System.Numerics;
using SkiaSharp;

namespace Quorvin.Scene.TacticsTree;

/// The tactics board. It is created once per visit; unlocking a tactic only changes the look of its parts.
public sealed partial class TacticsTreeView : Component
{
    public const float ScrollTime = 0.3f;

    /// <summary>
    /// Filled by FitContentToGrid before any node is placed; every later step finds its cell here.
    /// </summary>
    readonly Dictionary<(int Column, int Row), Rect> transformLookupTable = [];
    /// <summary>
    /// Holds nodes and relays, because lines start at both. The icon table below holds only nodes.
    /// </summary>
    readonly Dictionary<int, (int, int)> nodeIdLookupTable = [];
    readonly Dictionary<int, TacticsIcon> iconLookupTable = [];
    /// <summary>
    /// Keyed by the node or relay where lines start. One connector serves all directions from
    /// there.
    /// </summary>
    readonly Dictionary<int, TacticsConnector> connectorLookupTable = [];

    readonly List<Rect> names = [];

    /// The id of the node with which each part is lit.
    readonly List<(int NodeId, TacticsRelayIcon Marker)> relayIcons = [];

    TacticsDataBase? database;
    TacticsIcon? currentSelectedIcon;

    [Layout] readonly HexGridLayout baseHexGrid = null!;
    [Layout] readonly SceneObject connectorTransform = null!, iconTransform = null!;

    /// Lies below the icons.
    [Layout] readonly SceneObject flickerTransform = null!;
    [Layout] readonly SceneObject bgTilePrefab = null!, tacticNodePrefab = null!, relayNodePrefab = null!, connectorPrefab = null!, flickerPrefab = null!;
    [Layout] readonly SceneObject namePrefab = null!;
    [Layout] readonly Button tacticsListButton = null!;
    [Layout] readonly ScrollView viewScrollRect = null!;
    [Layout] readonly List<Rect> adjustScrollContents = [];
    [Layout] readonly TacticsDetailOverlay detailOverlay = null!;
    [Layout] readonly TacticsListOverlay listOverlay = null!;
    [Layout] readonly Rect listOverlayUIRootRect = null!;
    [Layout] readonly Text pages = null!;

    /// Requests to unlock a node, and reports afterwards that the board has changed.
    public Action<int, Action>? RequestUnlockTactic { get; set; }

    /// <summary>
    /// 0 stands for no selection, which GetInformationByNodeId accepts without logging.
    /// </summary>
    int SelectedNodeId => currentSelectedIcon?.NodeId ?? 0;

    protected override void OnCreated()
    {
        detailOverlay.Object.Active = listOverlay.Object.Active = true;
        listOverlay.OnOpenDetailCallback = ShowTacticsDetailOverlay;
        listOverlay.OnClickElementCallback = MoveSelectedIconToCenter;
        tacticsListButton.OnOneClick(() =>
        {
            if (listOverlay.IsShown) listOverlay.SlideOut();
            else ShowTacticsListOverlay();
        });
    }

    public Sequence Init() => Run(Build());

    IEnumerator Build()
    {
        // The cover stays through all the yields until the iterator ends, also on the early exit.
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.OpaqueWithTips);
        database = TacticsCommon.GetTacticsDataBase();
        if (database == null) yield break;
        baseHexGrid.constraintCount = database.instanceCountOfEvenRow;
        for (int i = 0; i < database.CellCount; i++) bgTilePrefab.Copy(baseHexGrid.Object);
        yield return null;
        // Arranges the new cells now, because the steps below read the grid's width and the cells'
        // screen positions.
        World.Arranger.Rebuild(baseHexGrid.Object);
        FitContentToGrid(database);
        yield return null;
        InitTacticIcons(database);
        yield return null;
        InitConnectors(database);
        InitScrollPosition(database);
    }

    void FitContentToGrid(TacticsDataBase database)
    {
        foreach (var part in adjustScrollContents.Prepend(viewScrollRect.Content!)) part.Width = baseHexGrid.Rect.Width;
        // The index that the database gives a place is used as the child index of its tile, so
        // adding or reordering children of the grid would shift the nodes.
        foreach (var (cell, index) in database.Places()) transformLookupTable[cell] = baseHexGrid.Object.Children[index].Rect;
    }

    void InitTacticIcons(TacticsDataBase database)
    {
        var (nodes, relays, links) = (database.GetGraphNodesDictionary(), database.GetGraphRelayNodesDictionary(), database.identicalLinkTacticIds);
        var (tiles, light, dark) = (database.GetTileColorSetting(), database.GetHeaderColorSetting(), database.GetHeaderDarkColorSetting());
        // A place with neither node nor relay stays a bare tile; if it had both, the node would
        // win.
        foreach (var (place, cell) in transformLookupTable)
            if (nodes.TryGetValue(place, out var node))
            {
                // Each node of the graph needs a row in the master table, since its colors and
                // tactic are read from there.
                var row = Master.TacticNode.GetByNodeId(node.id)!;
                var icon = Place<TacticsIcon>(tacticNodePrefab, iconTransform, cell);
                icon.Object.Name = $"tactic{node.id}";
                icon.Init(new() { nodeData = node, onClick = id => OnNodeSelected(icon, id, true), flicker = Place(flickerPrefab, flickerTransform, cell) });
                icon.SetIcon(TacticsCommon.IconOf(database, row));
                icon.SetColors(Theme.Color(light[row.categoryId]), Theme.Color(dark[row.categoryId]));
                icon.SetSelected(false);
                icon.SetLinked(links.Contains(row.tacticId));
                cell.Object.Get<TacticsTile>()?.SetColor(Theme.Color(tiles[row.categoryId]));
                if (Master.Tactic.Get(row.tacticId) is { level: <= 1 } tactic)
                    ShowName(tactic.title, place, nodes.ContainsKey((place.Column, place.Row + 1)), Theme.Color(dark[row.categoryId]));
                (nodeIdLookupTable[node.id], iconLookupTable[node.id]) = (place, icon);
            }
            else if (relays.TryGetValue(place, out var relay))
            {
                // Keeps correspondTacticId and not the relay's own id, because the marker is lit
                // when that node is unlocked.
                relayIcons.Add((relay.correspondTacticId, Place<TacticsRelayIcon>(relayNodePrefab, iconTransform, cell)));
                nodeIdLookupTable[relay.id] = place;
            }
        RefreshTacticIcons();
    }

    // One name for all levels: below the first one, or in the free cell beside the second.
    void ShowName(string title, (int Column, int Row) first, bool hasSecond, SKColor color)
    {
        // In the last row there is no cell below, and the tactic gets no name.
        if (!transformLookupTable.TryGetValue((first.Column, first.Row + 1), out var second)) return;
        var name = Place<Text>(namePrefab, iconTransform, second);
        // With the first cell at X 100 and the one below at 130, aside is -30. The name moves from
        // 130 to 100, under the first cell, or to 70 if a node occupies the cell below.
        float aside = transformLookupTable[first].ScreenPosition.X - second.ScreenPosition.X;
        name.Rect.ScreenPosition += new Vector2(hasSecond ? 2 * aside : aside, 0);
        (name.Value, name.Color) = (title, color);
        names.Add(name.Rect);
    }

    void InitConnectors(TacticsDataBase database)
    {
        // Starts that were not placed get no connector, and RefreshConnectors passes over their
        // edges.
        foreach (int start in database.GetTacticsGraphEdge().Keys)
            if (nodeIdLookupTable.TryGetValue(start, out var place))
                connectorLookupTable[start] = Place<TacticsConnector>(connectorPrefab, connectorTransform, transformLookupTable[place]);
        RefreshConnectors();
    }

    static T Place<T>(SceneObject template, SceneObject layer, Rect cell) where T : Component => Place(template, layer, cell).Get<T>()!;

    /// <summary>
    /// The copy belongs to a layer and not to the grid, so it is aligned by screen position instead
    /// of local position.
    /// </summary>
    static SceneObject Place(SceneObject template, SceneObject layer, Rect cell)
    {
        var made = template.Copy(layer);
        made.Rect.ScreenPosition = cell.ScreenPosition;
        return made;
    }

    void InitScrollPosition(TacticsDataBase database)
    {
        // This jump is immediate. If there is a next goal, the animated move starts from here and
        // its details open.
        if (transformLookupTable.TryGetValue(database.centerPosition.Cell, out var cell)) viewScrollRect.Content!.Position += WayToMiddle(cell);
        if (TacticsCommon.NextGoal is not { } next) return;
        MoveSelectedIconToCenter(next.id);
        ShowTacticsDetailOverlay(next.id);
    }

    /// <summary>
    /// The horizontal shift that brings a cell to the middle: on a screen 1280 wide, a cell at 900
    /// gives 640 - 900 = -260, so the content moves left.
    /// </summary>
    static Vector2 WayToMiddle(Rect cell) => new(Screen.Size.X / 2 - cell.ScreenPosition.X, 0);

    /// <summary>
    /// Renews the icons, the piece count and open details, but not the lines: after an unlock
    /// RefreshConnectors is needed too.
    /// </summary>
    public void Refresh()
    {
        RefreshTacticIcons();
        if (detailOverlay.IsShown) ShowTacticsDetailOverlay(SelectedNodeId);
    }

    public void RefreshTacticIcons()
    {
        pages.Value = $"{Player.User.User?.pieceOfWisdom:N0}";
        int next = TacticsCommon.NextGoal?.id ?? 0;
        foreach (var (id, icon) in iconLookupTable)
        {
            var row = Master.TacticNode.GetByNodeId(id);
            var (unlocked, locked) = GetNodeStatus(id, row);
            icon.SetLearned(unlocked);
            // Both values are tested, because an unlocked node can still be reported as locked,
            // for example when the player's rank is below the node's.
            icon.SetOpenable(!unlocked && !locked, row?.pieceAmount ?? 0, isNext: id == next);
        }
        foreach (var (id, marker) in relayIcons) marker.Activate(TacticsCommon.IsUnlocked(id));
    }

    public void RefreshConnectors()
    {
        if (database == null) return;
        // Relay ids have to be unique, or ToDictionary throws.
        var relays = database.graphRelayNodes.ToDictionary(relay => relay.id, relay => relay.correspondTacticId);
        foreach (var edge in database.graphEdges)
        {
            // A line from a relay is lit with the node before the relay.
            int source = edge.relayed ? relays.GetValueOrDefault(edge.nodeId) : edge.nodeId;
            // For a relay 900 with correspondTacticId 12, node 12 decides. A relay missing from
            // the table gives 0, which is logged and leaves the line as it was.
            if (source == 0) Log.ErrorOnce($"No table knows the node {edge.nodeId}");
            else connectorLookupTable.GetValueOrDefault(edge.nodeId)?.Activate(edge.lineDirection,
                TacticsCommon.IsUnlocked(source) ? TacticsConnector.Status.Activated : TacticsConnector.Status.Deactivated);
        }
    }

    /// <summary>
    /// With showDetail false only the selection changes; MoveSelectedIconToCenter uses this and
    /// moves the board itself.
    /// </summary>
    public void OnNodeSelected(TacticsIcon icon, int nodeId, bool showDetail)
    {
        AudioManager.I.PlaySe(Sound.Press);
        currentSelectedIcon?.SetSelected(false);
        currentSelectedIcon = icon;
        icon.SetSelected(true);
        icon.Object.SiblingIndex = iconTransform.Children.Count - 1;     // its ring covers the neighbors
        if (!showDetail) return;
        ShowTacticsDetailOverlay(nodeId);
        // Moves the board only if the icon reaches under the panel. With a screen of 1280 and a
        // panel of 440 the limit is 840: an icon at 780 with width 80 reaches 860 and is moved.
        if (icon.Rect.ScreenPosition.X + icon.Rect.Width > Screen.Size.X - listOverlayUIRootRect.Width) MoveBesideOverlay(icon);
    }

    public void MoveSelectedIconToCenter(int nodeId)
    {
        // Relays and unknown ids have no icon and are ignored.
        if (!iconLookupTable.TryGetValue(nodeId, out var icon)) return;
        OnNodeSelected(icon, nodeId, false);
        MoveBesideOverlay(icon);
    }

    // Centers the icon in the area beside an open panel, or as near as possible without cutting off a name at the left edge.
    void MoveBesideOverlay(TacticsIcon icon)
    {
        viewScrollRect.StopMovement();
        var content = viewScrollRect.Content!;
        // With a screen of 1280 and a panel of 440 the icon goes to 640 - 220 = 420, the middle of
        // the free 840.
        var way = WayToMiddle(icon.Rect) - new Vector2(listOverlayUIRootRect.Width / 2, 0);
        // Computes how much of each name the move would cut off. A name 100 wide at X 200, moved
        // by -180, loses 50 - 200 + 180 = 30, so the move shrinks to -150. Names that would be
        // wholly outside are left out, measured by the first name's width.
        way.X += names.Select(name => name.Width / 2 - name.ScreenPosition.X - way.X).Where(hidden => hidden > 0 && hidden < names[0].Width)
            .DefaultIfEmpty().Max();
        content.MoveTo(content.Position + way, ScrollTime);
    }

    public void ShowTacticsDetailOverlay(int nodeId)
    {
        listOverlay.SlideOut();
        // The callback is looked up at the time of the request, so it may be set after the panel
        // opens; while it is null, nothing happens. Icons and lines are refreshed separately,
        // hence both calls in the report.
        detailOverlay.Show(new(GetInformationByNodeId(nodeId), id => RequestUnlockTactic?.Invoke(id, () =>
        {
            RefreshTacticIcons();
            RefreshConnectors();
        })));
    }

    public void ShowTacticsListOverlay()
    {
        detailOverlay.SlideOut();
        listOverlay.Show(SelectedNodeId);
    }
}
