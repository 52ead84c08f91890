using Quorvin.Characters;
using Quorvin.Match.Game.Play;

namespace Quorvin.Scene;

/// A full stadium on a league day, with the colors of all schools in it.
public sealed class LeagueStands : Component
{
    static readonly Uniform[] Schools = [new("shiomi", "wave"), new("kirimine", "peak"), new("hoshifuri", "star"), new("hayabusa", "feather")];

    // Runs after the spectators have looked up the match.
    protected override void OnStarted()
    {
        foreach (var (i, fans) in Object.AllInChildren<Fans>().Index()) fans.ComeFor(Schools[i % Schools.Length]);
        foreach (var (i, cloth) in Object.AllInChildren<Cloth>().Index())
            cloth.Show(Schools[i % Schools.Length], SchoolBadge.Of(Schools[i % Schools.Length]), Localize.I.Get("LeagueMatch"));
    }
}
