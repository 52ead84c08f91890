/*
 * Holds one pitcher's counts, filled when Team.ToMatchDetailData converts the statistics of the
 * scripts; unset counters stay 0.
 */
namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class PitcherResult
{
    public int inningsPitched;
    public int hits;
    public int homeruns;
    public int fourball;
    public int strikeouts;
    public int runs;
    public int earnedRuns;
    public int pitchCount;
    public int intentionalWalk;
    public int outInInning;
    public int characterId;
    public ulong id;
}
