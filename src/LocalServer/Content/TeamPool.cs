using Character = Quorvin.Model.Master.Character;

namespace Quorvin.LocalServer;

/// Creates teams of any strength from those in the tables, by changing their levels.
sealed class TeamPool
{
    const int Choices = 3;
    const int PointsALevel = 15, MostTries = 8;
    const double CloseEnough = 0.002;
    const double Reserve = 0.95; // no team has to be at its maximum

    readonly GameContent content;
    readonly Entry[] teams;
    readonly HashSet<int> captains; // the captains in the stories
    readonly ILookup<int, Entry> ofCaptains;

    public TeamPool(GameContent content)
    {
        this.content = content;
        // The teams of the stories are not used for other schools.
        captains = [.. content.Table<Sister>().Select(sister => sister.person)];
        var schools = content.Table<School>().Where(school => school.suffix != OtherSchools.TeamSuffix).ToLookup(school => captains.Contains(school.captain));
        teams = [.. schools[false].Select(school => new Entry(this, school))];
        ofCaptains = schools[true].Where(school => content.Table<Model.Master.CharacterProfile>().Get(school.captain)!.IsPlayableByCategory())
            .ToLookup(school => school.captain, school => new Entry(this, school));
    }

    /// A team with the range of its strength.
    sealed class Entry(TeamPool pool, School school)
    {
        readonly Lazy<int> weakest = new(() => pool.At(school.Squad, int.MinValue / 2).teamGradeScore);
        readonly Lazy<int> strongest = new(() => pool.At(school.Squad, int.MaxValue / 2).teamGradeScore);

        public int Id => school.id;
        public Squad Squad => school.Squad;

        public int DistanceTo(int strength) => Math.Abs(school.strength - strength);

        /// How far the team is from that strength, with any levels of its cards.
        public int Short(int strength) =>
            Math.Max(0, strength < school.strength ? weakest.Value - strength : strength - (int)(strongest.Value * Reserve));
    }

    /// The girls of the school play like one of the teams with the nearest strength. It is always the same one.
    public MatchDetailOrder Of(OtherSchool school, int strength)
    {
        // A captain who can join the club keeps her own team as long as that can reach the strength.
        var own = ofCaptains[school.Roster.Captain].Where(team => team.Short(strength) == 0).MinBy(team => team.DistanceTo(strength));
        if (own != null) return Orders.AsOfPlayer(Reach(own.Squad.PlayedBy(school.Roster), strength));
        var near = teams.OrderBy(team => team.DistanceTo(strength)).Where(team => team.Short(strength) == 0).Take(Choices).ToList();
        if (near.Count == 0) near = [.. teams.OrderBy(team => team.Short(strength)).Take(Choices)];
        var squad = near.MinBy(team => Lot(school, team.Id))!.Squad.PlayedBy(school.Roster);
        return Orders.AsOfPlayer(Reach(captains.Contains(squad.Captain) ? squad.LedOnHerCard() : squad, strength));
    }

    public MatchDetailOrder Reach(Squad squad, int strength)
    {
        var order = At(squad, 0);
        for (int tries = 0, levels = 0; tries < MostTries && Math.Abs(order.teamGradeScore - strength) > strength * CloseEnough; tries++)
            order = At(squad, levels += (strength - order.teamGradeScore) / PointsALevel);
        return order;
    }

    MatchDetailOrder At(Squad squad, int levels) =>
        Orders.Of(content, squad.Raised(levels, card => content.Constants.character.GetMaxLevel(content.Table<Character>().Get(card)!.Rarity, false)));

    static int Lot(OtherSchool school, int candidate) => new Random(school.Id * 10_000 + candidate).Next();
}
