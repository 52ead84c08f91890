/*
 * Holds one announcement number each for ios, android and zell.
 */
namespace Quorvin.Model.Constants;

public class Announcement
{
    public HowToUpdate howToUpdate = new();

    public class HowToUpdate
    {
        public int ios;
        public int android; // an announcement
        public int zell;
    }
}
