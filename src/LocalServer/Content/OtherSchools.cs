using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// All other schools of the country: twelve in each region, the same for every player and in every mode.
public sealed class OtherSchools
{
    public const int TeamSuffix = 12; // used for the player's own classes, and for festival stalls

    const int InRegion = 12, Weakest = 8000, Strongest = 26000;
    const int FirstOfTables = 10_000, FirstOfRegions = 20_000; // sister schools keep their ids

    readonly Dictionary<int, OtherSchool> all = [];
    readonly TeamPool teams;

    internal OtherSchools(GameContent content)
    {
        teams = new(content);
        var sisters = content.Table<Sister>();
        var known = Known(content.Table<School>(), sisters).OrderByDescending(school => school.Strength).DistinctBy(school => school.Name)
            .ToLookup(school => school.Region);
        // Regions are ordered by their strongest schools.
        var regions = content.Table<Local>().OrderBy(region => known[region.id].Select(school => school.Strength).FirstOrDefault()).ToList();
        foreach (var (rank, region) in regions.Index())
            foreach (var (place, school) in known[region.id].Concat(Namesakes(region, content, known[region.id])).Take(InRegion).Index())
                all.Add(school.Id, school with { Strength = StrengthAt((InRegion - 1 - place) * regions.Count + rank, InRegion * regions.Count - 1) });
    }

    /// Grouped by region, the strongest first.
    public IReadOnlyCollection<OtherSchool> All => all.Values;

    public OtherSchool? Get(int id) => all.GetValueOrDefault(id);

    /// The school's team with a certain strength, as shown to players. The caller may change the result.
    public MatchDetailOrder TeamOf(OtherSchool school, int strength) => teams.Of(school, strength);

    /// The same girls at levels that give the team this strength.
    public MatchDetailOrder Trained(Squad squad, int strength) => teams.Reach(squad, strength);

    // The schools in the tables. The captains of the stories lead their own schools here, regardless of the names there.
    static IEnumerable<OtherSchool> Known(Table<School> schools, Table<Sister> sisters) =>
        from school in schools
        where school.suffix != TeamSuffix
        let captain = sisters.FirstOrDefault(sister => sister.person != 0 && sister.Teams.Contains(school.id))
        select captain == null ? new OtherSchool(FirstOfTables + school.id, school.name, school.suffix, school.localId, school.strength, school.Roster!)
            : new OtherSchool(captain.id, captain.school, captain.suffix, captain.localId, school.strength, school.Roster!, HasStory: true);

    // Schools with the name of their region, a sister school first.
    static IEnumerable<OtherSchool> Namesakes(Local region, GameContent content, IEnumerable<OtherSchool> known)
    {
        var sister = content.Table<Sister>().FirstOrDefault(sister => sister.school == region.title);
        return from suffix in Enumerable.Range(0, TeamSuffix).OrderByDescending(suffix => suffix == sister?.suffix)
            where !known.Any(school => school.Name == region.title && school.Suffix == suffix)
            let school = Namesake.Of(content, region.id, suffix)
            select new OtherSchool(suffix == sister?.suffix ? sister.id : FirstOfRegions + school.id, region.title, suffix, region.id, 0, school.Roster);
    }

    // There are more weak schools than strong ones.
    static int StrengthAt(int place, int last) => Weakest + (int)((Strongest - Weakest) * Math.Pow((double)place / last, 2));
}
