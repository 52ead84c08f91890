namespace Quorvin.Match.Data.Constants;

/// The possible results of an at-bat.
public sealed class LiveResult
{
    public int hit;
    public int twoBaseHit;
    public int threeBaseHit;
    public int homerun;
    public int fourball;
    public int defencedOut;
    public int strikeout;
    public int baseStealSucceed;
    public int baseStealFailed;
    public int forceOutFirstRunner;
    public int thirdBaseStealSucceed;
    public int thirdBaseStealFailed;
    public int errored;
    public int tagUp;
    public int doublePlay;
    public int sacrificeBunt;
    public int caughtLeaning;
}
