/*
 * Keeps the list of trophies, empty by default, beside the champion flag.
 */
namespace Quorvin.Model;

public class Trophies
{
    public List<Trophy> trophies = [];
    public bool championFlagHolder;
}
