using LuaCharacter = Quorvin.Match.NeoLogic.LuaData.Character;

namespace Quorvin.Match.Data;

public sealed class Pitcher : PlayerBase
{
    /// In percent. With less stamina, a pitcher loses control. The scripts have the same limit: `stamina.tired` in `dials`.
    public const int Tired = 50;

    readonly double stamina; // only set for a copy

    public Pitcher(LuaCharacter luaModel, bool isOpponent) : base(luaModel, isOpponent) { }

    public Pitcher(Pitcher origin) : base(origin) => stamina = origin.Stamina;

    public override bool IsPitcher => true;

    /// Her remaining stamina, from 0 to 100.
    public double Stamina => LuaModel?.PercentageOfStamina() ?? stamina;
}
