using LuaCharacter = Quorvin.Match.NeoLogic.LuaData.Character;

namespace Quorvin.Match.Data;

public sealed class Pitcher : PlayerBase
{
    /// In percent of her stamina. Below the second, a pitcher loses control. The scripts have the same two limits in their `dials`.
    public const int Fresh = 70, Tired = 50;

    /// In percent. Her gauge looks empty.
    public const int Spent = 5;

    readonly double stamina; // only set for a copy

    public Pitcher(LuaCharacter luaModel, bool isOpponent) : base(luaModel, isOpponent) { }

    public Pitcher(Pitcher origin) : base(origin) => stamina = origin.Stamina;

    public override bool IsPitcher => true;

    /// Her remaining stamina, from 0 to 100.
    public double Stamina => LuaModel?.PercentageOfStamina() ?? stamina;
}
