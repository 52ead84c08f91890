using Quorvin.LocalServer;
using Quorvin.Match.Data;
using Quorvin.Model.Master;
using Quorvin.Scene.TacticsTree;

namespace Quorvin.Pack;

/// Checks that every tactic has its moments in the rules, an icon and texts for its card, and its own cell on the board with
/// everything that is drawn there.
sealed partial class RuleCheck
{
    /// <summary>
    /// The job in Jobs lists these paths as its sources too, so that a change to them repeats the
    /// checks.
    /// </summary>
    const string Boards = "data/Tactics/SheetAsset", TacticMoments = "scripts/match/tactics.lua", TacticIcons = "art/ui/icons/names.csv",
        TacticWords = "texts/keys/matches-tactics.csv";

    void CheckTacticCards(GameContent content, Faults faults)
    {
        // Tactics of one group share their card, so the first stands for the group and receives
        // its faults.
        foreach (var order in content.Playbook.Tactics.Values.DistinctBy(order => order.groupId))
        {
            Need(TacticMoments, $"{order.groupId}");
            // The number is padded to six digits: group 12 needs match_tactic_command_000012.
            Need(TacticIcons, $"match_tactic_command_{order.groupId:D6}");
            // The other cards tell who comes in, or how much energy they save.
            if (!order.substitution && order.groupId != TacticGroup.TrustPlayers) Need(TacticWords, $"MatchOrderBrief{order.groupId}");

            void Need(string file, string name)
            {
                // Has compares whole words, so MatchOrderBrief12 doesn't satisfy a search for
                // MatchOrderBrief1.
                if (!Has(file, name)) Fault<Tactic>(order.id, $"{file} has no '{name}'", faults);
            }
        }
    }

    void CheckTactics(GameContent content, Faults faults)
    {
        foreach (var (file, board) in Read<TacticsDataBase>(Boards, faults))
        {
            var cells = board.Places().Select(place => place.Cell).ToHashSet();
            // Tactics and relays go into one list, so that an id or a cell shared between the two
            // kinds is found as well.
            var things = board.graphNodes.Select(node => (node.id, node.position.Cell))
                .Concat(board.graphRelayNodes.Select(relay => (relay.id, relay.position.Cell))).ToList();
            foreach (int id in Repeated(things.Select(thing => thing.id))) Fault($"{id} stands there twice");
            foreach (var cell in Repeated(things.Select(thing => thing.Cell))) Fault($"two things stand in the cell {cell}");
            foreach (var (id, cell) in things.Where(thing => !cells.Contains(thing.Cell))) Fault($"{id} stands beside the board, at {cell}");
            if (!board.graphNodes.Exists(node => node.position == board.centerPosition)) Fault("no tactic stands in its middle");

            // Remove ticks off the nodes that have a row; what is left at the end is on the board
            // but in no table. Each board is compared with the whole table, so a row needs a place
            // on each of them.
            var nodes = board.graphNodes.Select(node => node.id).ToHashSet();
            foreach (var row in content.Table<TacticNode>())
                if (!nodes.Remove(row.id)) Fault<TacticNode>(row.id, $"{file} has no place for it", faults);
                else if (content.Table<Tactic>().Get(row.tacticId) == null) Fault<TacticNode>(row.id, $"there is no tactic {row.tacticId}", faults);
                else CheckLook(row);
            foreach (int id in nodes) Fault($"no table has the node {id}");

            void Fault(string what) => faults.Add(file, 1, what);

            void CheckLook(TacticNode row)
            {
                // Neither zero nor two settings will do; the same holds for the colors below.
                if (board.iconSetting.Count(setting => setting.iconType == row.iconType) != 1) Fault($"the icon {row.iconType} has not just one picture");
                foreach (var colors in new[] { board.tileSetting, board.headerColorSetting, board.headerDarkColorSetting })
                    if (colors.Count(setting => setting.categoryId == row.categoryId) != 1) Fault($"the category {row.categoryId} has not just one color");
            }
        }
    }

    /// <summary>
    /// Gives a repeated value once, however often it occurs: 4, 4, 4, 7 yields 4.
    /// </summary>
    static IEnumerable<T> Repeated<T>(IEnumerable<T> things) => things.GroupBy(thing => thing).Where(group => group.Count() > 1).Select(group => group.Key);
}
