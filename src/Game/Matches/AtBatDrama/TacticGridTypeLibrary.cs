namespace Quorvin.Match.AtBatDrama;

/// Which chance the grid shows for each kind of order.
public sealed class TacticGridTypeLibrary : DataLibrary<TacticGridTypeLibrary>, IDataLibrary
{
    public static string Path => "Match/TacticGridTypeLibrary";

    public List<TacticGroupIdToGridElement> tacticGroupIdToGridType = [];

    public sealed class TacticGroupIdToGridElement
    {
        public int TacticGroupId;
        public int GridType; // the code of the match scripts
    }

    public int GetGridType(int tacticGroupId) =>
        tacticGroupIdToGridType.Find(element => element.TacticGroupId == tacticGroupId)?.GridType ?? LuaHelper.Constant.Grid.probabilityType.Ignore;
}
