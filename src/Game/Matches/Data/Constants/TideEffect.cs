namespace Quorvin.Match.Data.Constants;

/// The effect of each momentum tier for the batting side, from -4 to 4.
public sealed class TideEffect
{
    public Dictionary<int, int> Strikeout = [];
    public Dictionary<int, int> FourBall = [];
    public Dictionary<int, int> Defence = [];
    public Dictionary<int, int> SecondBaseStealSuccess = [];
    public Dictionary<int, int> TrySecondBaseSteal = [];
    public Dictionary<int, int> TwoBaseHit = [];
    public Dictionary<int, int> ThreeBaseHit = [];
    public Dictionary<int, int> Homerun = [];
}
