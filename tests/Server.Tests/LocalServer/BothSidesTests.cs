/*
 * Compares the results of the game's code with those of the server. The same order is judged first
 * with the game's tables and then inside a Consult scope, where the server's tables count. A
 * played match is held against the strength on the screens as well, and the last test checks that
 * the scope shuts out the player's own state.
 */
using System.Text.Json.Nodes;
using Quorvin.Model;
using Quorvin.Model.TeamSkill;

namespace Quorvin.LocalServer;

/// The game and its server come to the same results, each with its own tables.
public class BothSidesTests
{
    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    [Fact]
    public void Every_school_is_as_strong_for_one_as_for_the_other()
    {
        Model.School.Open();
        foreach (var school in Content.Table<School>())
        {
            // Each side reads the order anew from this text, so neither works on an object that
            // the other has already used.
            string order = GameJson.Write(Orders.Of(Content, school));
            var game = Judge(GameJson.Read<MatchDetailOrder>(order)!);
            // The game's result has to be taken before this line, since from here to the end of
            // the round the server's rules apply.
            using var rules = Content.Rules.Consult();
            Assert.Equal((school.id, Judge(GameJson.Read<MatchDetailOrder>(order)!)), (school.id, game));
        }

        static (int, int, string) Judge(MatchDetailOrder order)
        {
            var earned = TeamSkillOracle.GetAffectTeamSkillInformation(order.characters);
            return (order.CalculateTeamGradePoint(), earned.Rank, string.Join(' ', earned.EffectSkillIds));
        }
    }

    [Fact]
    public void A_team_is_as_strong_in_a_match_as_on_the_screens()
    {
        using var game = TestGame.Ready();
        var playball = new StairPlayballTask(1001101101, 1001101);
        game.Send(playball);
        var start = JsonNode.Parse(playball.ResponseText)!;
        var (own, rival) = (bool)start["batFirst"]! ? ("batFirstTeam", "fieldFirstTeam") : ("fieldFirstTeam", "batFirstTeam");
        Assert.Equal(Player.Team.Data!.order!.CreateMyOrder().TeamGradePoint, Points(own));
        // A rival has the strength shown on the map, and the values of her players come close to it.
        Assert.Equal(1, GameJson.Read<MatchDetailOrder>($"{start[rival]!["order"]}")!.CalculateTeamGradePoint() / (double)Points(rival), 0.02);

        int Points(string side) => (int)start[side]!["order"]!["teamGradeScore"]!;
    }

    [Fact]
    public void The_server_can_t_ask_for_the_player_or_her_time()
    {
        // Inside this scope both properties throw, so a rule that reaches for the player or her
        // clock fails loudly instead of using wrong values.
        using var rules = Content.Rules.Consult();
        Assert.Throws<InvalidOperationException>(() => Player.Team.Data);
        Assert.Throws<InvalidOperationException>(() => TimeManager.Now);
    }
}
