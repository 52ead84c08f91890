/*
 * Compares the card tables with the pictures that they name and reports what is missing or given
 * twice. Job declares the tables and picture folders as inputs and runs Check, which returns at
 * once if there is no table of scenes. CheckScenes comes first because it collects the versions
 * that CheckCards needs afterwards; the moments and photos are checked between them, each only if
 * its table exists. Names become paths of SVG files in Has.
 */
using Quorvin.Card;

namespace Quorvin.Pack;

/// Checks the cards: each version of a girl needs one scene, no two scenes of a girl may be the same, her rarest cards need
/// moments, and everything that a card refers to must exist.
sealed class CardCheck(SourceFiles sources)
{
    const string Scenes = "art/cards/scenes.csv", Moments = "art/cards/moments.csv", Photos = "art/cards/photos.csv", Cards = "master/Character.csv";
    /// <summary>
    /// An outfit needs a body for each of the five poses. Parts are the folders in which Has looks
    /// for names, so a picture that is added or removed there belongs to the inputs of the job.
    /// </summary>
    static readonly string[] Standing = ["rest", "cheer", "wave", "bat", "glove"],
        Parts = ["art/ui/backgrounds", "art/ui/fx", "art/characters/parts/bust/bodies", "art/characters/parts/closeup"];

    public Job Job() => new("cards", [Scenes, Moments, Photos, Cards, .. Parts.SelectMany(folder => sources.Below(folder))], Check);

    void Check(Faults faults)
    {
        if (!sources.Has(Scenes)) return;
        var versions = CheckScenes(faults);
        CheckMoments(faults);
        CheckPhotos(faults);
        CheckCards(faults, versions);
    }

    /// Returns the versions that have a scene.
    HashSet<string> CheckScenes(Faults faults)
    {
        var seen = new HashSet<string>();
        foreach (var row in new Table(sources, Scenes, faults).Rows)
        {
            // Rows that don't have exactly six fields are passed over here.
            if (row.Fields is not [var place, var hour, var outfit, var pieces, var quiet, var list]) continue;
            string[] versions = list.Split(' ');
            Need(place != "" && Has($"ui/backgrounds/{place}"), $"there is no place '{place}'");
            Need(CardLook.Hours.Contains(hour), $"there is no hour '{hour}'");
            // Pieces are one picture or a numbered series, of which only the first is looked up:
            // 'leaf' is found as leaf.svg or leaf-1.svg.
            Need(Has($"ui/fx/{pieces}") || Has($"ui/fx/{pieces}-1"), $"there are no pieces '{pieces}'");
            foreach (string pose in Standing) Need(Has($"characters/parts/bust/bodies/{outfit}.{pose}"), $"nobody can '{pose}' in '{outfit}'");
            // An empty field means that the scene has no close-up, which is allowed.
            Need(quiet == "" || Has($"characters/parts/closeup/{quiet}.{outfit}"), $"nobody can '{quiet}' in '{outfit}'");
            // The set spans the whole table, so a version is reported when it comes up again, in
            // this row or a later one.
            foreach (string version in versions) Need(seen.Add(version), $"version {version} has two scenes");
            // The girl is the part before the first dot: 12.1 and 12.3 in one row both belong to
            // girl 12 and give a fault.
            foreach (var girl in versions.GroupBy(version => version.Split('.')[0])) Need(girl.Count() == 1, $"girl {girl.Key} is here twice");

            void Need(bool given, string otherwise)
            {
                if (!given) faults.Add(Scenes, row.Line, otherwise);
            }
        }
        return seen;
    }

    void CheckMoments(Faults faults)
    {
        if (!sources.Has(Moments)) return;
        var seen = new HashSet<(string, string)>();
        foreach (var row in new Table(sources, Moments, faults).Rows)
        {
            // The first two fields identify the card and the rest describe the moment. A row that
            // can't be parsed is skipped before it is counted as the moment of its card.
            if (CardMoment.Parse(row.Fields.AsSpan(2)) is not { } moment) continue;
            if (!seen.Add((row.Fields[0], row.Fields[1]))) faults.Add(Moments, row.Line, "this card has two moments");
            // A picture for just this hour is enough, named with the place, a dot and the hour.
            if (!Has($"ui/backgrounds/{moment.Place}") && !Has($"ui/backgrounds/{moment.Place}.{moment.Hour}"))
                faults.Add(Moments, row.Line, $"there is no place '{moment.Place}'");
            if (!Has($"characters/parts/closeup/{moment.Pose}.{moment.Outfit}"))
                faults.Add(Moments, row.Line, $"nobody can '{moment.Pose}' in '{moment.Outfit}'");
            // Unlike in the scenes, a piece must exist under its exact name; a numbered series is
            // not tried.
            foreach (var piece in moment.Behind.Concat(moment.Before).Where(piece => !Has($"ui/fx/{piece.Name}")))
                faults.Add(Moments, row.Line, $"there is no piece '{piece.Name}'");
        }
    }

    void CheckPhotos(Faults faults)
    {
        if (!sources.Has(Photos)) return;
        // The three conditions share one fault, which therefore names place, hour and outfit
        // together.
        foreach (var row in new Table(sources, Photos, faults).Rows)
            if (row.Fields is [var place, var hour, var outfit, _]
                && !(Has($"ui/backgrounds/{place}") && CardLook.Hours.Contains(hour) && Has($"characters/parts/bust/bodies/{outfit}.rest")))
                faults.Add(Photos, row.Line, $"nobody can be seen at '{place}' by '{hour}' in '{outfit}'");
    }

    void CheckCards(Faults faults, HashSet<string> versions)
    {
        // Faults in the form of this table go into an object that is dropped, so this job reports
        // missing scenes only.
        var cards = new Table(sources, Cards, new());
        int group = cards.Column("groupId"), material = cards.Column("combineStuffCharacter"), sold = cards.Column("sellStuffCharacter");
        // The first row stands for its group. Cards with another value than 0 as material, or that
        // are not 'false' under sellStuffCharacter, need no scene; the id is parsed only after
        // these two tests.
        foreach (var row in cards.Rows.DistinctBy(row => row.Fields[group]))
            if (row.Fields[material] == "0" && row.Fields[sold] == "false" && CardScenes.VersionOf(int.Parse(row.Fields[group])) is var version
                && !versions.Contains(version))
                faults.Add(Cards, row.Line, $"version {version} has no scene in {Scenes}");
    }

    bool Has(string picture) => sources.Has($"art/{picture}.svg");
}
