/*
 * Pairs a date with a mark that tells whether it was registered.
 */
namespace Quorvin.Model;

public class Birthday
{
    public bool isRegistered;
    public long date; // Unix seconds
}
