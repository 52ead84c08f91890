namespace Quorvin.Match.NeoLogic.LuaData;

public static class GroundExtensions
{
    /// Three entries, from first to third base.
    public static IEnumerable<Character?> Bases(this Ground self) => [self.First(), self.Second(), self.Third()];
}
