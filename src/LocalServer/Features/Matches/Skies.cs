namespace Quorvin.LocalServer;

/// The weather of matches for which nobody has chosen one.
static class Skies
{
    /// <param name="sunny">How many times as likely the sun is as clouds, rain or a storm.</param>
    public static int Draw(Call c, Random random, int sunny)
    {
        var known = c.Constants.match.weathers;
        int[] others = [known.slightlyCloudy, known.rainy, known.stormy];
        int lot = random.Next(sunny + others.Length);
        return lot < sunny ? known.sunny : others[lot - sunny];
    }
}
