/*
 * Lists the members of the player's or an opponent's line-up and switches all rows between values
 * and skills. Show removes the old rows, adds new ones from the given order and selects the tab
 * last, because ChangeTab reaches only rows that are already in members. Rows must be made by
 * AddRow and removed by Clear, so that this list and the scene agree.
 */
namespace Quorvin.Dialog;

/// All members of a line-up with their abilities, the player's or an opponent's.
public sealed class OrderDetailedInformationDialog : DialogBase<OrderDetailedInformationDialog, OrderDetailedInformationDialog.Argument>
{
    /// <summary>
    /// The numbers of these values are the tab indexes in tabsRoot, so their order must match the
    /// order of the tabs.
    /// </summary>
    public enum DisplayMode { Status, Skill }

    public sealed class Argument
    {
        public DisplayMode? openMode;
        /// <summary>
        /// Goes before enemyOrder if both are set; with neither, the dialog has no rows.
        /// </summary>
        public MyOrder? myOrder;
        public MatchDetailOrder? enemyOrder;

        /// Without it, only starters are listed.
        public bool withBench = true;

        /// Without tabs, only the values are shown.
        public bool enableCardTab = true;
    }

    [Layout] readonly Button closeButton = null!;
    [Layout] readonly TabController tabsRoot = null!;
    [Layout] readonly SceneObject titleHeader = null!;
    [Layout] readonly SceneObject startingMemberTemplate = null!, benchMemberTemplate = null!;
    [Layout] readonly SceneObject startingMemberContent = null!, benchMemberContent = null!, benchHeading = null!;

    /// The headings for batters' values.
    [Layout] readonly SceneObject starterColumns = null!, benchColumns = null!;

    [Layout] readonly float widthOfStarters, widthOfAll;

    readonly List<OrderMemberStatusComponent> members = [];

    public override void Load()
    {
        closeButton.OnOneClick(Close);
        foreach (var mode in Enum.GetValues<DisplayMode>()) tabsRoot.SetTabClickAction((int)mode, () => ChangeTab(mode));
    }

    public override void Show(Argument arg)
    {
        Clear();
        // ChangeTab reads this state to decide about the bench columns, so it must be set before
        // the tab is.
        benchHeading.Active = arg.withBench;
        Rect.Size = Rect.Size with { X = arg.withBench ? widthOfAll : widthOfStarters };
        if (arg.myOrder is { } own) ShowMyOrder(own, arg.withBench);
        else if (arg.enemyOrder is { } enemy) ShowEnemyOrder(enemy);
        tabsRoot.Object.Active = arg.enableCardTab;
        titleHeader.Active = !arg.enableCardTab;
        tabsRoot.SetTab((int)(arg.openMode ?? DisplayMode.Status));
    }

    public void ChangeTab(DisplayMode nextTab)
    {
        members.ForEach(member => member.SwitchDisplayMode(nextTab));
        starterColumns.Active = nextTab == DisplayMode.Status;
        // Needs both the tab with the values and a visible bench, which the heading remembers from
        // Show.
        benchColumns.Active = starterColumns.Active && benchHeading.Active;
    }

    public void Clear()
    {
        // The objects have to go before the list is cleared, since the list is how the dialog
        // finds them.
        members.ForEach(member => member.Object.Destroy());
        members.Clear();
    }

    void ShowMyOrder(MyOrder order, bool withBench)
    {
        foreach (var cell in order.GetStartingMemberList().OrderBy(cell => cell.battingOrder)) AddRow(false).Set(cell);
        if (!withBench) return;
        var bench = order.GetBenchMemberList();
        foreach (var cell in bench.OrderBy(cell => cell.battingOrder)) AddRow(true).Set(cell);
        // Fills the bench up to BenchMemberOrderMax with empty members: with two on the bench, n
        // starts at 2. A full bench adds none.
        for (int n = bench.Count; n < MyOrder.BenchMemberOrderMax; n++) AddRow(true).Set(new TeamCharacter());
    }

    void ShowEnemyOrder(MatchDetailOrder order)
    {
        // Here starters and bench share one list. It is sorted once and then split, and both
        // halves keep the batting order.
        var sorted = order.characters.OrderBy(member => member.battingOrder).ToList();
        foreach (var member in sorted.Where(member => !member.IsBenchMember)) AddRow(false).SetAsEnemy(member);
        var bench = sorted.FindAll(member => member.IsBenchMember);
        foreach (var member in bench) AddRow(true).SetAsEnemy(member);
        for (int n = bench.Count; n < MyOrder.BenchMemberOrderMax; n++) AddRow(true).SetAsEnemy(new());
    }

    /// <summary>
    /// Copies the template into the matching content and registers the row, so that ChangeTab and
    /// Clear can reach it. The caller still has to fill it.
    /// </summary>
    OrderMemberStatusComponent AddRow(bool isBench)
    {
        var (template, content) = isBench ? (benchMemberTemplate, benchMemberContent) : (startingMemberTemplate, startingMemberContent);
        var row = template.Copy<OrderMemberStatusComponent>(content);
        members.Add(row);
        return row;
    }
}
