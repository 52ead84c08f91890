namespace Quorvin.LocalServer;

public sealed class OtherSchoolTests
{
    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    readonly OtherSchools schools = Content.OtherSchools;

    [Fact]
    public void Each_region_has_twelve_of_all_strengths()
    {
        Assert.Equal(16 * 12, schools.All.DistinctBy(school => (school.Name, school.Suffix)).Count());
        for (int region = 1; region <= 16; region++)
        {
            int[] strengths = [.. schools.In(region).Select(school => school.Strength)];
            Assert.Equal(12, strengths.Length);
            Assert.Equal(strengths.OrderDescending(), strengths);
            Assert.InRange(strengths[0], 23000, 26000);
            Assert.InRange(strengths[^1], 8000, 8200);
        }
        // Whoever looks for opponents of a strength finds some.
        for (int strength = 9800; strength < 24000; strength += 100) Assert.True(schools.All.Count(school => school.Strength >= strength && school.Strength < strength * 1.08) >= 5, $"{strength}");
    }

    [Fact]
    public void Each_school_comes_in_its_own_uniform()
    {
        for (int region = 1; region <= 16; region++) Assert.Equal(12, schools.In(region).Select(school => school.Uniform).Distinct().Count());
        using var rules = Content.Rules.Consult();
        foreach (var school in schools.In(1))
        {
            string stored = GameJson.Write(schools.TeamOf(school, school.Strength));
            Assert.All(GameJson.Read<Model.MatchDetailOrder>(stored)!.characters, girl => Assert.Equal(school.Uniform, girl.Character.Uniform));
        }
    }

    [Fact]
    public void Nobody_plays_against_herself()
    {
        using var rules = Content.Rules.Consult();
        foreach (var school in Content.Table<School>())
        {
            // A line-up of nothing but those who lead the other team, bat for it or wait on its bench.
            int[] before = [.. school.Squad.Members.Select(member => Master.Character.Get(member.Card)!.characterProfileId)];
            var playing = before.Where((girl, place) => place % 2 == school.id % 2 && Master.CharacterProfile.Get(girl)!.constancy).ToHashSet();
            var squad = StandIns.Replace(school.Squad, playing, playing);
            int[] girls = [.. squad.Members.Select(member => Master.Character.Get(member.Card)!.characterProfileId)];
            Assert.Empty(girls.Intersect(playing));
            Assert.Equal(girls.Length, girls.Distinct().Count());
            Assert.Contains(squad.Captain, squad.Members.Select(member => member.Card));
            int strength = Orders.Of(Content, school).teamGradeScore;
            Assert.InRange(Orders.Of(Content, squad).teamGradeScore, strength * 0.8, strength * 1.15);
        }
    }

    [Fact]
    public void Girls_of_ones_own_club_play_elsewhere_only_where_nobody_else_is_as_good()
    {
        using var rules = Content.Rules.Consult();
        int asked = 0, stayed = 0;
        foreach (var school in Content.Table<School>())
        {
            int[] club = [.. school.Squad.Members.Select(GirlOf).Where(girl => Master.CharacterProfile.Get(girl)!.constancy).Take(4)];
            var squad = StandIns.Replace(school.Squad, new HashSet<int>(), club.ToHashSet());
            foreach (var (before, now) in school.Squad.Members.Zip(squad.Members))
            {
                Assert.Equal(Master.Character.Get(before.Card)!.rarity, Master.Character.Get(now.Card)!.rarity);
                Assert.True(before.Card == now.Card || club.Contains(GirlOf(before)) && !club.Contains(GirlOf(now)));
            }
            asked += club.Length;
            stayed += squad.Members.Count(member => club.Contains(GirlOf(member)));
        }
        Assert.InRange(stayed, 0, asked / 20);
        // Whoever has met everybody can't avoid them.
        var first = Content.Table<School>().First().Squad;
        Assert.Equal(first.Members, StandIns.Replace(first, new HashSet<int>(), Master.CharacterProfile.Select(girl => girl.id).ToHashSet()).Members);

        static int GirlOf(Squad.Member member) => Master.Character.Get(member.Card)!.characterProfileId;
    }

    [Fact]
    public void Everybody_has_a_team_of_any_strength_and_captains_stay_with_their_schools()
    {
        using var rules = Content.Rules.Consult();
        var captains = Content.Table<Sister>().Where(sister => sister.person != 0).ToDictionary(sister => sister.person, sister => sister.id);
        Assert.Equal(captains.Values.Order(), schools.All.Where(school => school.Captain != null).Select(school => school.Id).Order());
        foreach (var school in schools.All)
            for (int strength = 7000 + school.Id % 500; strength <= 28000; strength += 5000)
            {
                var team = schools.TeamOf(school, strength);
                Assert.InRange(team.teamGradeScore, strength * 0.987, strength * 1.013);
                int[] girls = [.. team.characters.Select(girl => girl.Character.CharacterProfileId)];
                Assert.Equal(girls.Length, girls.Distinct().Count());
                Assert.Equal(Enumerable.Range(1, 9), team.characters.Select(girl => girl.position).Where(position => position > 0).Order());
                Assert.All(girls.Where(captains.ContainsKey), captain => Assert.Equal(school.Id, captains[captain]));
                Assert.True(school.Captain == null || team.GetCaptain()!.characterId == school.Captain.Value.Card);
            }
    }
}
