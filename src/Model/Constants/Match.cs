/*
 * Holds the numbers for stadiums and weathers, and the lifetime of the cache that restores a
 * match. Compare with these fields rather than literals, since the numbers are data.
 */
namespace Quorvin.Model.Constants;

public class Match
{
    public Stadiums stadiums = new();
    public Weathers weathers = new();
    public int matchRestoreCacheLife;

    public class Stadiums
    {
        public int ownSchool;
        public int otherSchool;
        public int proper;
        public int national;
    }

    public class Weathers
    {
        public int unknown;
        public int sunny;
        public int cloudy;
        public int rainy;
        public int snowy;
        public int stormy;
        public int slightlyCloudy;
    }
}
