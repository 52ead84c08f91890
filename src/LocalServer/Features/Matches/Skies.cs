namespace Quorvin.LocalServer;

/// Random weather for matches without a fixed one.
static class Skies
{
    /// <param name="sunny">How much more likely sun is than clouds, rain or a storm.</param>
    public static int Draw(Call c, Random random, int sunny)
    {
        var known = c.Constants.match.weathers;
        int[] others = [known.slightlyCloudy, known.rainy, known.stormy];
        int lot = random.Next(sunny + others.Length);
        return lot < sunny ? known.sunny : others[lot - sunny];
    }
}
