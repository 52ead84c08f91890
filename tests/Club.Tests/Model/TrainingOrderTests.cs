/*
 * Checks how line-ups for the story training are put together. Price builds the cost of a skill,
 * UpperLimits turns it into a number of cards for each element, and SetSuccessAutoComposition
 * fills an order around one girl from such a cost. Strengthen improves an order that exists
 * already, and LinkMatchOrder gives a first one taken from the team. School.Open comes first
 * wherever a test reads or changes the player's cards, because the orders are filled from them.
 */
using Quorvin.Model.Enum;

namespace Quorvin.Model;

/// Line-ups for the story training.
public class TrainingOrderTests
{
    const int CardStory = 21;

    // Points and bond points of power, speed and technique.
    [Theory]
    [InlineData(new[] { 0, 0, 300 }, new[] { 2, 0, 0 }, 9, "8 0 1")]
    [InlineData(new[] { 10, 10, 0 }, new[] { 0, 0, 1 }, 4, "0 0 4")]
    [InlineData(new[] { 5, 3, 0 }, new[] { 0, 0, 0 }, 4, "3 2 0")]
    [InlineData(new[] { 0, 0, 0 }, new[] { 0, 0, 0 }, 9, "0 0 0")]
    public void A_skill_asks_for_cards_by_what_it_costs(int[] points, int[] evidence, int places, string wanted)
    {
        // Shares are rounded one by one, so they can add up to more than the places: points 5 and
        // 3 on 4 places give 2.5 and 1.5, which become 3 and 2. A skill without any cost gets 0
        // for each element instead of a division by zero.
        var limits = SuccessDeckAutoCompositor.UpperLimits(Price(points, evidence), places);
        // Power counts for Flower, speed for Butterfly and technique for Wind.
        Assert.Equal(wanted, $"{limits[Element.Flower]} {limits[Element.Butterfly]} {limits[Element.Wind]}");
    }

    /// <summary>
    /// Both arrays need three entries in the order power, speed, technique.
    /// </summary>
    static Master.SuccessPointExchange Price(int[] points, int[] evidence) => new()
    {
        requirePointPower = points[0], requirePointSpeed = points[1], requirePointTechnique = points[2],
        requireBondsEvidencePower = evidence[0], requireBondsEvidenceSpeed = evidence[1], requireBondsEvidenceTechnique = evidence[2],
    };

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nine_girls_who_can_play_are_put_together_around_one(bool moon)
    {
        School.Open();
        // She doesn't pitch, so the pitcher has to be found among the others.
        var target = Player.Character.Characters.Last(girl => !girl.IsPitcher());
        var order = new SuccessMyOrder([]) { StoryId = 21 };
        order.SetSuccessAutoComposition(target, Price([100, 50, 50], [0, 0, 0]), moon);
        var girls = order.TeamCharacterList.ConvertAll(cell => cell.Character!);
        Assert.Contains(target, girls);
        // Compares groups, not cards, so two cards of one group would fail here.
        Assert.Equal(9, girls.Select(girl => girl.CharacterMaster!.groupId).Distinct().Count());
        // The batting order must already run from 1 to 9 in the list, while the positions may come
        // in any order and are sorted first.
        Assert.Equal(Enumerable.Range(1, 9), order.TeamCharacterList.Select(cell => cell.battingOrder));
        Assert.Equal(Enumerable.Range(1, 9), order.TeamCharacterList.Select(cell => cell.position).Order());
        // Holds both ways: nobody else pitches, and no pitcher stands in the field.
        Assert.All(order.TeamCharacterList, cell => Assert.Equal(cell.Position == Position.Index.Pitcher, cell.Character!.IsPitcher()));
        Assert.True(order.CalculateTeamGradePoint() > 0);
    }

    [Fact]
    public void The_strongest_nine_are_never_weaker_and_keep_whoever_has_to_be_there()
    {
        School.Open();
        const int BegunBy = 32;     // the only story that requires a certain girl, who bats first
        // Chosen before any order is made; nobody would pick her for her strength, so at the end
        // only the target can bring her in.
        var weakest = Player.Character.Trainable.Where(girl => !girl.IsPitcher()).MinBy(girl => girl.Evaluation.EvaluationScoreRaw)!;
        foreach (int story in new[] { CardStory, BegunBy })
        {
            var order = new SuccessMyOrder(SuccessOrder.LinkMatchOrder().CompleteWithDummy().Characters) { StoryId = story };
            int before = order.CalculateTeamGradePoint();
            order.Strengthen(target: 0);
            Assert.True(order.ToSuccessOrder().MeetsConditions);
            // Left out for the other story, where the girl who is required may cost some strength.
            if (story == CardStory) Assert.True(order.CalculateTeamGradePoint() >= before);
            // A second run has to return false, so one call must already reach the final line-up.
            Assert.False(order.Strengthen(target: 0));
            Assert.Equal(9, order.TeamCharacterList.Select(cell => cell.Character!.CharacterMaster!.groupId).Distinct().Count());
        }
        var around = new SuccessMyOrder([]) { StoryId = CardStory };
        around.Strengthen(weakest.id);
        Assert.Contains(around.TeamCharacterList, cell => cell.id == weakest.id);
    }

    /// <summary>
    /// With 40 against 40 card 1110012 is taken, with 1 against 40 it loses to 1110011.
    /// </summary>
    [Theory]
    [InlineData(40, 40, 1110012)]
    [InlineData(40, 1, 1110011)]
    public void Of_two_cards_of_a_girl_the_better_trained_one_comes_along_or_else_the_stronger(int older, int better, int expected)
    {
        School.Open();
        // Removes the cards of profile 11 that are already there, so that only the two owned below
        // can compete.
        Player.Character.Characters.RemoveAll(girl => girl.CharacterProfileId == 11);
        School.Own(1110011, older);
        School.Own(1110012, better);
        var order = new SuccessMyOrder([]);
        order.SetSuccessAutoComposition(Player.Character.Characters[0], Price([1, 0, 0], [0, 0, 0]), false);
        // Single also proves that the two cards don't come along together; places without a
        // character are passed over.
        Assert.Equal(expected, Assert.Single(order.TeamCharacterList, cell => cell.Character?.CharacterProfileId == 11).Character!.characterId);
    }

    [Fact]
    public void A_place_for_which_there_is_nobody_keeps_its_position()
    {
        School.Open();
        // ToArray makes a copy, because Remove changes the list that is being walked through.
        foreach (var girl in Player.Character.Characters.Where(girl => girl.IsPitcher()).ToArray()) Player.Character.Remove(girl.id);
        var order = new SuccessMyOrder([]);
        order.SetSuccessAutoComposition(Player.Character.Characters[0], Price([1, 0, 0], [0, 0, 0]), false);
        // An empty place is known by the id 0.
        var open = Assert.Single(order.TeamCharacterList, cell => cell.id == 0);
        Assert.Equal(Position.Index.Pitcher, open.Position);
    }

    [Fact]
    public void The_first_line_up_is_a_copy_of_the_team()
    {
        School.Open();
        var team = Player.Team.Data!.order!.GetStartingMembers();
        // The numbers are copied before the order is made. Comparing the cells with themselves
        // later would hide a change to the team.
        int[] turns = [.. team.Select(cell => cell.pitcherTurn)];
        var order = SuccessOrder.LinkMatchOrder();
        Assert.Equal(team.Select(cell => cell.id), order.Characters.Select(cell => cell.id));
        // The pitcher of the copy gets all turns, while the check below wants the team's own cells
        // unchanged.
        Assert.Equal(SuccessOrder.AllTurns, order.Characters.Find(cell => cell.Position == Position.Index.Pitcher)!.pitcherTurn);
        Assert.Equal(turns, team.Select(cell => cell.pitcherTurn));

        Player.Character.Remove(order.Characters[3].id);
        // The girl at index 3 bats fourth. Once she is gone, a dummy with id 0 takes her place and
        // the order still counts nine.
        Assert.Equal(9, order.CompleteWithDummy().Characters.Count);
        Assert.Equal(0u, order.GetByBattingOrder(4)!.id);
    }
}
