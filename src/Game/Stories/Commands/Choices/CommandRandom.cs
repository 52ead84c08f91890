/*
 * Registers "random", which writes a whole number from 0 to 999 into _RANDOM_NUMBER; Next excludes
 * the maximum.
 */
namespace Quorvin.Dirarorev;

public sealed class CommandRandom : DramaCommand
{
    const int RandomMinimum = 0, RandomMaximum = 1000;

    protected override void Register() =>
        Add("random", _ => DirarorevManager.VariableSetValue("_RANDOM_NUMBER", World.Random.Next(RandomMinimum, RandomMaximum)));
}
