/*
 * Loads trophies and hands out the answer, which may be null.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class TrophiesTask() : ApiTask<Trophies>(Get, "/trophies")
{
    public Trophies? Trophies => Answer;
}
