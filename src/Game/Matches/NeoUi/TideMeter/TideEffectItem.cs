namespace Quorvin.Match.Game.NeoUi.TideMeter;

using Quorvin.GUI;
using static TideEffectDisplay;

/// Shows that a kind of play has become more or less likely, and for which side.
public sealed class TideEffectItem : Component
{
    public void Set(TideEffectType type, int value, bool bats)
    {
        bool isOurs = type == TideEffectType.Defence || type != TideEffectType.EnemyDefence && bats;
        string play = type == TideEffectType.EnemyDefence ? $"{TideEffectType.Defence}" : $"{type}";
        Get<Text>()!.Value = Localize.I.Format($"TideEffectItem{play}{(value > 0 ? "More" : "Less")}",
            Localize.I.Get(isOurs ? "TideEffectWe" : "TideEffectThey"));
    }
}
