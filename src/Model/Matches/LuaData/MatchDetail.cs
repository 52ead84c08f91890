namespace Quorvin.Match.NeoLogic.LuaData;

/// The scripts' own figures of one side.
public sealed class MatchDetail
{
    public TeamResult teamResult = new();
    public List<FielderResult> characterFielderResults = [];
    public List<PitcherResult> characterPitcherResults = [];
    public List<int> memberList = [];
}
