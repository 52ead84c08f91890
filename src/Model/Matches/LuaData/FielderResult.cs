/*
 * Holds one player's batting and fielding counts, filled when Team.ToMatchDetailData converts the
 * statistics of the scripts; unset counters stay 0.
 */
namespace Quorvin.Match.NeoLogic.LuaData;

public sealed class FielderResult
{
    public int plateAppearances;
    public int atBats;
    public int hits;
    public int twoBaseHits;
    public int threeBaseHits;
    public int homeruns;
    public int runsBattedIn;
    public int stolenBases;
    public int fourball;
    public int strikeouts;
    public int errors;
    public int characterId;
    public ulong id;
}
