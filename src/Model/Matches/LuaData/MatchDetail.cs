namespace Quorvin.Match.NeoLogic.LuaData;

/// The statistics of one side in the scripts.
public sealed class MatchDetail
{
    public TeamResult teamResult = new();
    public List<FielderResult> characterFielderResults = [];
    public List<PitcherResult> characterPitcherResults = [];
    public List<int> memberList = [];
}
