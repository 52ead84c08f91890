namespace Quorvin.WanderingSpace;

/// Decorates a room while the club celebrates a victory, and names it.
public sealed class TriumphPiece : Component
{
    [Layout] readonly Text? words;

    protected override void OnCreated()
    {
        var triumph = Triumph.Current;
        Object.Active = triumph != null;
        if (triumph == null) return;
        // If a banner has room for a single line only, the line breaks are removed.
        words?.Value = words.Wrap ? WordsOf(triumph) : WordsOf(triumph).Replace("\n", "", StringComparison.Ordinal);
        Get<Door>()?.Place = triumph.kind switch { Triumph.Kind.League => "league", Triumph.Kind.Cup => "competition", _ => "match" };
    }

    static string WordsOf(Triumph triumph) => triumph.kind == Triumph.Kind.League
        ? Localize.I.Format("TriumphLeague", Localize.I.Get($"LeagueMatchLevel{triumph.number}"))
        : Localize.I.Get($"Triumph{triumph.kind}{triumph.number}");
}
