/*
 * Turns a drop into a change of the draft. SwapUnit reads the member from both units, chooses the
 * draft's method by the pair of views they belong to, and returns its result.
 */
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene.OrderFormation.UI;

public static class UnitSwaps
{
    extension(LineUpDraft draft)
    {
        /// Handles the drop of one unit on another. The effect depends on where both come from.
        public bool SwapUnit(DragDropUnit? dropUnit, DragDropUnit? otherUnit)
        {
            // If a unit or its data is missing, nothing changes and the result is false. An empty
            // place passes, because its EmptyUnitInformation serves as the data.
            if (dropUnit?.CharacterInformation is not { } dropped || otherUnit?.CharacterInformation is not { } other) return false;
            // Mixed pairs are matched in both directions, but the arguments keep the order of the
            // drag. A candidate dropped on the field gives AppointAsMember(candidate, field
            // member); the opposite drag swaps the two. An unlisted pair, such as two units of the
            // replace list, throws, so a new view needs its own case here.
            return (dropUnit.RootView, otherUnit.RootView) switch
            {
                (ViewType.Formation, ViewType.Formation) => draft.SwapPosition(dropped, other),
                (ViewType.PitcherRelief, ViewType.PitcherRelief) => draft.SwapPitcherTurn(dropped, other),
                (ViewType.BattingOrder, ViewType.BattingOrder) or (ViewType.BenchMemberSideBar, ViewType.BenchMemberSideBar) =>
                    draft.SwapBattingOrder(dropped, other),
                (ViewType.Formation or ViewType.BattingOrder, ViewType.BenchMemberSideBar)
                    or (ViewType.BenchMemberSideBar, ViewType.Formation or ViewType.BattingOrder) =>
                    draft.SwapPositionAndBattingOrder(dropped, other),
                (ViewType.PitcherRelief, ViewType.BenchMemberSideBar) or (ViewType.BenchMemberSideBar, ViewType.PitcherRelief) =>
                    draft.AppointPitcherTurn(dropped, other),
                (ViewType.Formation or ViewType.BenchMemberSideBar, ViewType.ReplaceList)
                    or (ViewType.ReplaceList, ViewType.Formation or ViewType.BenchMemberSideBar) =>
                    draft.AppointAsMember(dropped, other),
                var (from, to) => throw new NotImplementedException($"Nobody can change places from {from} to {to}"),
            };
        }
    }
}
