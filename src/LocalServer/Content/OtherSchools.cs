using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The schools of the country besides the player's: twelve in each region, the same for everybody and in every mode.
public sealed class OtherSchools
{
    internal const int TeamSuffix = 12; // of the player's own classes, and of festival stalls

    const int InRegion = 12, Weakest = 8000, Strongest = 26000;
    const int FirstOfTables = 10_000, FirstOfRegions = 20_000, IdsOfRegion = 100; // sister schools keep their ids

    readonly Dictionary<int, OtherSchool> all = [];
    readonly TeamPool teams;

    internal OtherSchools(GameContent content)
    {
        teams = new(content);
        var (schools, sisters) = (content.Table<School>(), content.Table<Sister>());
        var uniforms = schools.Where(school => school.suffix != TeamSuffix).Select(school => school.Uniform).ToList();
        var known = Known(schools, sisters).OrderByDescending(school => school.Strength).DistinctBy(school => school.Name).ToLookup(school => school.Region);
        // The stronger its best school, the stronger a region.
        var regions = content.Table<Local>().OrderBy(region => known[region.id].Select(school => school.Strength).FirstOrDefault()).ToList();
        foreach (var (rank, region) in regions.Index())
            foreach (var (place, school) in known[region.id].Concat(Namesakes(region, sisters, [.. known[region.id]], uniforms)).Take(InRegion).Index())
                all.Add(school.Id, school with { Strength = StrengthAt((InRegion - 1 - place) * regions.Count + rank, InRegion * regions.Count - 1) });
    }

    public IReadOnlyCollection<OtherSchool> All => all.Values;

    /// The strongest first.
    public IEnumerable<OtherSchool> In(int region) => all.Values.Where(school => school.Region == region);

    public OtherSchool? Get(int id) => all.GetValueOrDefault(id);

    /// How it plays when it is so strong, as players see it. Whoever gets the team may change it.
    public MatchDetailOrder TeamOf(OtherSchool school, int strength) => teams.Of(school, strength);

    // Those of the tables. What the captains of the stories lead is their own school, whatever it is called there.
    static IEnumerable<OtherSchool> Known(Table<School> schools, Table<Sister> sisters) =>
        from school in schools
        where school.suffix != TeamSuffix
        let captain = sisters.FirstOrDefault(sister => sister.person != 0 && sister.Teams.Contains(school.id))
        select captain == null ? new OtherSchool(FirstOfTables + school.id, school.name, school.suffix, school.localId, school.strength, school.Uniform, null)
            : new OtherSchool(captain.id, captain.school, captain.suffix, captain.localId, school.strength, school.Uniform, school.Squad.Members.First(member => member.Card == school.captain));

    // Those that bear the name of their region, a sister school first.
    static IEnumerable<OtherSchool> Namesakes(Local region, Table<Sister> sisters, List<OtherSchool> known, List<Uniform> uniforms)
    {
        var sister = sisters.FirstOrDefault(sister => sister.school == region.title);
        var free = NewUniforms(region, known, uniforms);
        return from suffix in Enumerable.Range(0, TeamSuffix).OrderByDescending(suffix => suffix == sister?.suffix)
            where !known.Exists(school => school.Name == region.title && school.Suffix == suffix)
            let id = suffix == sister?.suffix ? sister.id : FirstOfRegions + region.id * IdsOfRegion + suffix
            select new OtherSchool(id, region.title, suffix, region.id, 0, free[suffix], null);
    }

    // Colours that nobody else in the region wears, with any badge.
    static Uniform[] NewUniforms(Local region, List<OtherSchool> known, List<Uniform> uniforms)
    {
        var dice = new Random(region.id);
        string[] colours = [.. uniforms.Select(uniform => uniform.Palette).Except(known.Select(school => school.Uniform.Palette))];
        string[] badges = [.. uniforms.Select(uniform => uniform.Badge).Distinct()];
        dice.Shuffle(colours);
        dice.Shuffle(badges);
        return [.. Enumerable.Range(0, TeamSuffix).Select(suffix => new Uniform(colours[suffix % colours.Length], badges[suffix]))];
    }

    // There are more weak ones than strong ones.
    static int StrengthAt(int place, int last) => Weakest + (int)((Strongest - Weakest) * Math.Pow((double)place / last, 2));
}
