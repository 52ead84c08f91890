namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Match.NeoLogic.LuaData;

// Tactic arts without anybody who presses something, for developers.
public sealed partial class Sequence
{
    /// For matches that play themselves: one order after the other with an art, until chance or the energy ends it.
    IEnumerator GiveArts()
    {
        Speed.Play();
        while (ChooseArt() is { } tactic)
        {
            yield return Carry(tactic, Ask(() => SceneOf(tactic)));
            if (!tactic.CanSelectOther()) yield break;
        }
    }

    Tactics? ChooseArt()
    {
        bool isTidal = Data.CurrentTide[0].CanOperateTidalTactics();
        var affordable = LogicCore.GetValidTactics().FindAll(tactic =>
            tactic is { AvailableArtsCharacterIds.Length: > 0, IsLeftToBench: false, Substitution: false } && (tactic.EnoughCost || CanBoost(tactic)));
        if (affordable.Count == 0 || World.Random.Next(2) == 0) return null;
        var chosen = affordable[World.Random.Next(affordable.Count)];
        chosen.Tidal = CanBoost(chosen) && (!chosen.EnoughCost || World.Random.Next(2) == 0);
        return chosen;

        bool CanBoost(Tactics tactic) => isTidal && tactic is { CanTidal: true, EnoughTidalCost: true };
    }
}
