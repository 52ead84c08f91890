/*
 * Wraps one team's order; a MatchStart holds two of these.
 */
using Quorvin.Model;

namespace Quorvin.LocalServer;

public sealed class MatchSide
{
    public MatchDetailOrder order = new();
}
