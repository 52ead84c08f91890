/*
 * Lists one side's line-up as the simulator has it now, and holds the picked player of each side.
 * Rows are created once; OnWildView refills them through InitList and starts on the batters' page,
 * and SwitchList changes pages. The picks are in one array per world, indexed by ViewMode, and
 * hiding or destroying a display clears its side's pick.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;
using Position = Quorvin.Model.Position;

/// The line-up of one side: the nine in batting order, and the bench on a second page.
public class OrderListDisplay : Component
{
    static readonly PerWorld<PlayerBase?[]> Selected = new(() => new PlayerBase?[2]);

    [Layout] readonly ViewMode viewMode;
    [Layout] readonly SceneObject memberRow = null!, benchRow = null!, list = null!;
    [Layout] readonly ToggleButton benchSwitch = null!;
    [Layout] readonly ActiveBenchFrame activeBenchFrame = null!;
    [Layout] readonly Text schoolName = null!, emptyBench = null!;

    MemberItem[] memberItems = [], benchItems = [];

    /// The player whom the user has picked on this side.
    public static PlayerBase? SelectedCharacter(ViewMode side) => Selected.Value[(int)side];

    /// All displays show the picked player.
    public static void Select(PlayerBase character)
    {
        Selected.Value[(int)(character.opponent ? ViewMode.Opponent : ViewMode.Player)] = character;
        // During the drama view the pick is only stored. Without a sequence the displays are still
        // reloaded.
        if (Context.Sequence?.DramaViewEnable != true) NeoUi.NeoMatchGadgetController.Reload(NeoUi.ReloadType.All);
    }

    protected override void OnCreated()
    {
        benchSwitch.Set(SwitchList);
        (memberItems, benchItems) = (Rows(memberRow, MatchCommon.MemberCurrentMax), Rows(benchRow, MatchCommon.MemberBenchMax));
    }

    MemberItem[] Rows(SceneObject row, int count) => [.. Enumerable.Range(0, count).Select(_ => row.Copy<MemberItem>(list))];

    protected override void OnDestroyed() => Selected.Value[(int)viewMode] = null;

    public void OnWildView(bool on)
    {
        Object.Active = on;
        if (on) InitList();
        else Selected.Value[(int)viewMode] = null;
    }

    void InitList()
    {
        var simulator = Context.LogicCore.Simulator!;
        var team = viewMode == ViewMode.Player ? simulator.PlayerTeam() : simulator.OpponentTeam();
        schoolName.Value = (viewMode == ViewMode.Player ? Context.GameData!.playerTeam : Context.GameData!.rivalTeam).SchoolName;
        // Batting orders count from 1 and rows from 0, so row 0 shows the first batter.
        for (int i = 0; i < memberItems.Length; i++) memberItems[i].SetCharacter(PlayerOf(team.order.BattingOrderAt(i + 1)), i + 1);
        var benches = team.order.position.benches;
        // With three on the bench, the row at index 3 gets null, and SetActive then keeps it
        // hidden.
        for (int i = 0; i < benchItems.Length; i++) benchItems[i].SetCharacter(PlayerOf(benches.ElementAtOrDefault(i)));
        benchSwitch.SetState(true);
        SwitchList(true);
    }

    PlayerBase? PlayerOf(Character? member)
    {
        if (member == null) return null;
        bool isOpponent = viewMode == ViewMode.Opponent;
        // A pitching role is enough, even on the bench or at another position, and so is standing
        // on the mound without such a role.
        bool pitches = member.PitcherTurn != (int)Position.PitcherTurn.None || member.position == (int)Position.Index.Pitcher;
        return pitches ? new Pitcher(member, isOpponent) : new Batter(member, isOpponent);
    }

    void SwitchList(bool batters)
    {
        foreach (var item in memberItems) item.SetActive(batters);
        foreach (var item in benchItems) item.SetActive(!batters);
        // Must follow the loops above, because it reads from the rows whether anybody is on the
        // bench.
        emptyBench.Object.Active = !batters && !benchItems.Any(item => item.Object.Active);
        activeBenchFrame.Show(batters ? 0 : LogicCore.PlayerActiveBenchCount(viewMode == ViewMode.Player));
    }
}
