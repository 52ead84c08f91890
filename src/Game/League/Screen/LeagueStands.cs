using Quorvin.Characters;
using Quorvin.Match.Game.Play;

namespace Quorvin.Scene;

/// A full stadium on a day of the league: all its schools have brought their colours.
public sealed class LeagueStands : Component
{
    static readonly Uniform[] Schools = [new("shiomi", "wave"), new("kirimine", "peak"), new("hoshifuri", "star"), new("hayabusa", "feather")];

    // After those who watch have looked for a match.
    protected override void OnStarted()
    {
        foreach (var (i, fans) in Object.AllInChildren<Fans>().Index()) fans.ComeFor(Schools[i % Schools.Length]);
        foreach (var (i, cloth) in Object.AllInChildren<Cloth>().Index())
            cloth.Show(Schools[i % Schools.Length], SchoolBadge.Of(Schools[i % Schools.Length]), Localize.I.Get("LeagueMatch"));
    }
}
