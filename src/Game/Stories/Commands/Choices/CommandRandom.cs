namespace Quorvin.Dirarorev;

public sealed class CommandRandom : DramaCommand
{
    const int randomMinimum = 0, randomMaximum = 1000;

    protected override void Register() =>
        Add("random", _ => DirarorevManager.VariableSetValue("_RANDOM_NUMBER", World.Random.Next(randomMinimum, randomMaximum)));
}
