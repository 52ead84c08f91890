namespace Quorvin.LocalServer;

public sealed class OtherSchoolTests
{
    const int Seniors = 810;

    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    readonly OtherSchools schools = Content.OtherSchools;

    /// <summary>
    /// Sixteen regions with twelve schools make 192, no two with the same name and suffix. The last
    /// loop looks for five schools in a range of 8 percent, for example from 9800 up to 10584.
    /// </summary>
    [Fact]
    public void Each_region_has_twelve_of_all_strengths()
    {
        Assert.Equal(16 * 12, schools.All.DistinctBy(school => (school.Name, school.Suffix)).Count());
        for (int region = 1; region <= 16; region++)
        {
            int[] strengths = [.. schools.All.Where(school => school.Region == region).Select(school => school.Strength)];
            Assert.Equal(12, strengths.Length);
            // The list itself has to be in this order, as the first and last entries are taken for
            // the strongest and the weakest.
            Assert.Equal(strengths.OrderDescending(), strengths);
            Assert.InRange(strengths[0], 23000, 26000);
            Assert.InRange(strengths[^1], 8000, 8200);
        }
        // There are opponents for every strength.
        for (int strength = 9800; strength < 24000; strength += 100)
            Assert.True(schools.All.Count(school => school.Strength >= strength && school.Strength < strength * 1.08) >= 5, $"{strength}");
    }

    [Fact]
    public void Each_school_comes_in_its_own_uniform()
    {
        using var rules = Content.Rules.Consult();
        foreach (var school in schools.All.Where(school => school.Region == 1))
        {
            // Written and read back, because the uniform has to survive being stored and not just
            // be right in the fresh team.
            string stored = GameJson.Write(schools.TeamOf(school, school.Strength));
            Assert.All(GameJson.Read<Model.MatchDetailOrder>(stored)!.characters, girl => Assert.Equal(school.Roster.Uniform, girl.Character.Uniform));
        }
    }

    [Fact]
    public void Nobody_plays_against_herself()
    {
        using var rules = Content.Rules.Consult();
        foreach (var school in Content.Table<School>().Where(school => school.Roster == null))
        {
            // A line-up only of girls who are captains, batters or substitutes in the other team.
            var playing = GirlsOf(school.Squad).Where((_, place) => place % 2 == school.id % 2).ToHashSet();
            // The girls to avoid are every second one of the squad, beginning with the first or
            // the second depending on whether the school's number is even or odd. So the captain
            // is among them in some squads and not in others.
            var squad = StandIns.Replace(school.Squad, playing);
            Assert.Empty(GirlsOf(squad).Intersect(playing));
            Assert.Distinct(GirlsOf(squad));
            var captain = squad.Members.Single(member => member.Look.characterProfileId == squad.Captain);
            Assert.Equal((int)captain.Look.MainPosition, captain.Position);
            int strength = Orders.Of(Content, school).teamGradeScore;
            // Replacing girls may move the strength by 3 percent at most.
            Assert.InRange(Orders.Of(Content, squad).teamGradeScore, strength * 0.97, strength * 1.03);
        }
    }

    [Fact]
    public void Each_school_has_girls_of_its_own_at_any_strength()
    {
        using var rules = Content.Rules.Consult();
        // Leads from a person to the number of her school. Sisters with person 0 are left out, and
        // a person listed twice would make ToDictionary throw.
        var captains = Content.Table<Sister>().Where(sister => sister.person != 0).ToDictionary(sister => sister.person, sister => sister.id);
        Assert.Equal(captains.Values.Order(), schools.All.Where(school => school.HasStory).Select(school => school.Id).Order());
        Assert.Distinct(schools.All.Select(school => school.Roster.Girls[0]));      // players remember the pitcher, so no two schools share one
        // A girl may play for schools in different regions, but within one region for a single
        // school.
        foreach (var region in schools.All.GroupBy(school => school.Region)) Assert.Distinct(region.SelectMany(school => school.Roster.Girls));
        // The remainder of the number shifts the strengths from school to school: number 123 is
        // tried at 7123, 12123, 17123, 22123 and 27123.
        foreach (var school in schools.All)
            for (int strength = 7000 + school.Id % 500; strength <= 28000; strength += 5000)
            {
                var team = schools.TeamOf(school, strength);
                Assert.InRange(team.teamGradeScore, strength * 0.987, strength * 1.013);
                int[] girls = [.. team.characters.Select(girl => girl.Character.CharacterProfileId)];
                // Strength changes how good the girls are, not who they are.
                Assert.Equal(school.Roster.Girls.Order(), girls.Order());
                Assert.DoesNotContain(girls, girl => Master.CharacterProfile.Get(girl)!.constancy);
                // Each of the nine positions is taken once; girls without a position above 0 are
                // left out of the count.
                Assert.Equal(Enumerable.Range(1, 9), team.characters.Select(girl => girl.position).Where(position => position > 0).Order());
                Assert.All(girls.Where(captains.ContainsKey), captain => Assert.Equal(school.Id, captains[captain]));
                Assert.Equal(school.Roster.Captain, team.GetCaptain()!.Character.CharacterProfileId);
            }
    }

    /// <summary>
    /// Looks up the captain's card in the master data by its own number, so the card has to be hers
    /// and not another girl's in her place.
    /// </summary>
    [Theory]
    [InlineData(8_000)]
    [InlineData(17_000)]
    [InlineData(25_000)]
    public void Captains_of_the_stories_play_as_on_their_own_cards(int strength)
    {
        using var rules = Content.Rules.Consult();
        Assert.All(schools.All.Where(school => school.HasStory), school => Assert.Equal(school.Roster.Captain,
            Master.Character.Get(schools.TeamOf(school, strength).GetCaptain()!.characterId)!.characterProfileId));
    }

    [Fact]
    public void Whoever_leads_a_school_is_one_of_its_two_best_and_makes_it_no_stronger()
    {
        using var rules = Content.Rules.Consult();
        foreach (var school in Content.Table<School>())
        {
            var team = Orders.Of(Content, school);
            CheckCaptain(team);
            // The sum of status, inborn skills and other skills has to meet the stored strength to
            // within 10 points, whoever is captain.
            Assert.InRange(team.StatusEvaluateValue + team.InbornSkillEvaluateValue + team.SkillEvaluateValue, school.strength - 10, school.strength + 10);
        }
        foreach (var school in schools.All)
            for (int strength = 8000; strength <= 28_000; strength += 5000) CheckCaptain(schools.TeamOf(school, strength));

        static void CheckCaptain(Model.MatchDetailOrder team)
        {
            var captain = team.GetCaptain()!;
            // At most one girl may have a higher score. An equal score doesn't count against the
            // captain.
            Assert.True(team.characters.Count(girl => girl.EvaluationScore > captain.EvaluationScore) < 2, captain.Character.ProfileMaster!.FullName);
        }
    }

    [Theory]
    [InlineData(23_500)]
    [InlineData(27_000)]
    public void Seniors_train_as_the_other_schools_do(int strength)
    {
        using var rules = Content.Rules.Consult();
        var seniors = Content.Table<School>().Single(school => school.id == Seniors).Squad;
        var team = schools.Trained(seniors, strength);
        Assert.InRange(team.teamGradeScore, strength * 0.987, strength * 1.013);
        // Compared without sorting, so training keeps the girls in the order of the squad.
        Assert.Equal(GirlsOf(seniors), team.characters.Select(girl => girl.Character.CharacterProfileId));
    }

    static IEnumerable<int> GirlsOf(Squad squad) => squad.Members.Select(member => member.Look.characterProfileId);
}
