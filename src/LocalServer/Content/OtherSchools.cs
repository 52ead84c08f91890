using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The schools of the country besides the player's: twelve in each region, the same for everybody and in every mode.
public sealed class OtherSchools
{
    public const int InRegion = 12;

    internal const int TeamSuffix = 12; // of the player's own classes, and of festival stalls

    const int Weakest = 8000, Strongest = 26000;
    const int FromTables = 10_000, FromRegions = 20_000, Suffixes = 100; // where the ids of those begin that are no sister schools

    readonly Dictionary<int, OtherSchool> byId;
    readonly ILookup<int, OtherSchool> byRegion;
    readonly TeamPool teams;

    internal OtherSchools(GameContent content)
    {
        teams = new(content);
        var sisters = content.Table<Sister>();
        // Captains of the stories take their teams along, whatever these are called elsewhere.
        var known = (from school in content.Table<School>()
            where school.suffix != TeamSuffix
            let captain = sisters.FirstOrDefault(sister => sister.person != 0 && sister.Teams.Contains(school.id))
            select captain == null ? new Candidate(FromTables + school.id, school.name, school.suffix, school.localId, school.strength, null)
                : new Candidate(captain.id, captain.school, captain.suffix, captain.localId, school.strength, school.Squad.Members.First(member => member.Card == school.captain)))
            .OrderByDescending(school => school.Strength).DistinctBy(school => school.Name).ToLookup(school => school.Region);

        // The stronger its best school, the stronger a region.
        var regions = content.Table<Local>().OrderBy(region => known[region.id].Select(school => school.Strength).FirstOrDefault()).ToList();
        byId = regions.SelectMany((region, rank) => known[region.id].Concat(NamedAfter(region, sisters, known[region.id])).Take(InRegion)
            .Select((school, place) => new OtherSchool(school.Id, school.Name, school.Suffix, region.id, StrengthAt((InRegion - 1 - place) * regions.Count + rank, InRegion * regions.Count), school.Captain)))
            .ToDictionary(school => school.Id);
        byRegion = byId.Values.ToLookup(school => school.Region);
    }

    sealed record Candidate(int Id, string Name, int Suffix, int Region, int Strength, Squad.Member? Captain);

    public IReadOnlyCollection<OtherSchool> All => byId.Values;

    /// The strongest first.
    public IEnumerable<OtherSchool> In(int region) => byRegion[region];

    public OtherSchool? Get(int id) => byId.GetValueOrDefault(id);

    /// How it plays when it is so strong, as players see it. The order is made anew each time.
    public MatchDetailOrder TeamOf(OtherSchool school, int strength) => teams.Of(school, strength);

    // A sister school of that name comes first.
    static IEnumerable<Candidate> NamedAfter(Local region, Table<Sister> sisters, IEnumerable<Candidate> known)
    {
        var sister = sisters.FirstOrDefault(sister => sister.school == region.title);
        return from suffix in Enumerable.Range(0, TeamSuffix).OrderByDescending(suffix => suffix == sister?.suffix)
            where !known.Any(school => school.Name == region.title && school.Suffix == suffix)
            select new Candidate(suffix == sister?.suffix ? sister.id : FromRegions + region.id * Suffixes + suffix, region.title, suffix, region.id, 0, null);
    }

    // There are more weak ones than strong ones.
    static int StrengthAt(int place, int count) => Weakest + (int)((Strongest - Weakest) * Math.Pow(place / (count - 1.0), 2));
}
