using LuaCharacter = Quorvin.Match.NeoLogic.LuaData.Character;

namespace Quorvin.Match.Data;

public sealed class Batter : PlayerBase
{
    public Batter(LuaCharacter luaModel, bool isOpponent) : base(luaModel, isOpponent) { }

    public Batter(PlayerBase origin) : base(origin) { }

    public override bool EnablePitcherMastery => false;
}
