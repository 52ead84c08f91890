/*
 * Checks the grid of cards in a choice dialog, from an empty place to the last of many cards. Show
 * does what a caller has to do: clear the grid, hand over the cards, start building the cells and
 * wait until they are ready. A caller that wants to fill in cells itself sets SetCharacterInfo
 * before that. The tests then look through Seen and Words at what the visible cells show.
 */
using System.Numerics;
using Quorvin.Model;

namespace Quorvin;

/// A dialog in which the player chooses one of several cards.
public sealed class ChoiceListTests
{
    readonly TestHost host = School.Open();
    readonly GridViewControllerForCharaListSquareFull grid;

    public ChoiceListTests() => grid = host.Show("""<Object use="CharacterList/Choices" />""").Get<GridViewControllerForCharaListSquareFull>()!;

    void Show(params List<Character?> cards)
    {
        grid.Refresh();
        grid.SetCharacterList(cards);
        grid.SetInitNodes(CharacterListItemRectangular.AttentionParameterMode.SceneEvaluationScoreAndRank);
        // The cells aren't there at once, so looking at them before the grid is ready would find
        // too few.
        host.Until(() => grid.IsReady);
    }

    /// <summary>
    /// Cells that are switched off don't count, so after a Refresh this is empty.
    /// </summary>
    List<CharacterListItemSquareFull> Seen => grid.GetAllCharacterListItems().FindAll(cell => cell.Object.ActiveInTree);

    static string Words(CharacterListItemSquareFull cell, string part) => cell.Object.Find(part)!.Get<Text>()!.Value;

    [Fact]
    public void Everybody_can_be_scrolled_to_and_the_caller_keeps_his_list()
    {
        List<Character?> cards = [null, .. Enumerable.Range(0, 60).Select(i => School.Own(1010011 + 10000 * i, 1 + i % 30))];
        // Handing over the cards alone shows nothing; the cells appear after SetInitNodes.
        grid.SetCharacterList(cards);
        host.Seconds(0.2f);
        Assert.Empty(Seen);
        // Writes the card's id as its score, so the text on a cell proves that it was filled for
        // the card it now holds.
        grid.SetCharacterInfo = cell => cell.SetSceneEvaluationScoreAndRank((int)(cell.Model?.Id ?? 0));
        Show(cards);
        Assert.Null(Seen[0].Model);
        // 40 moves of 60 make 2400, enough to bring the last of the 61 places into view.
        for (int i = 0; i < 40; i++)
        {
            grid.Place += 60;
            host.Step(2);
        }
        var last = Seen.Find(cell => cell.Model == cards[^1])!;
        Assert.Equal(($"{cards[^1]!.id:N0}", true), (Words(last, "sceneEvaluationScoreText"), last.Object.Find("sceneEvaluationObject")!.Active));
        grid.Refresh();
        // Refresh empties the grid but must leave the caller's list with its 61 entries.
        Assert.Equal((61, 0, 0), (cards.Count, Seen.Count, grid.GetCharacterCount()));
    }

    [Fact]
    public void The_place_without_anybody_takes_the_present_one_away()
    {
        int calls = 0;
        grid.SetCharacterInfo = cell =>
        {
            cell.SetActionOrderBenchSetOffButton(() => calls++);
            // A second registration must not add up: one tap gives 1, where both actions would
            // give 11.
            cell.SetActionOrderBenchSetOffButton(() => calls += 10);
        };
        Show(null, School.Own(1010011));
        host.Tap("orderBenchSetOffButton");
        Assert.Equal(1, calls);
        Assert.Equal([true, false], Seen.Select(cell => cell.Object.Find("orderBenchSetOffButton")!.ActiveInTree));
        Assert.Equal([false, true], Seen.Select(cell => cell.Object.Find("drawing")!.ActiveInTree));
    }

    [Fact]
    public void How_well_she_helps_is_told_only_where_helpers_are_chosen()
    {
        Show(School.Own(1010011));
        Assert.True(Seen[0].Object.Find("sceneTrustAffinity")!.ActiveInTree);
        grid.Refresh();
        grid.SetCharacterList([School.Own(1010011)]);
        // Without a mode the cells leave out the affinity, which Show asks for through its own
        // mode.
        grid.SetInitNodes();
        host.Until(() => grid.IsReady);
        Assert.False(Seen[0].Object.Find("sceneTrustAffinity")!.ActiveInTree);
    }

    [Fact]
    public void A_reason_is_placed_anew_each_time()
    {
        Show(School.Own(1010011));
        var text = Seen[0].Object.Find("maskText")!.Rect;
        var first = text.Position;
        // The offset counts from the place the text had at first, so two calls move it by 10 and
        // not by 20.
        for (int i = 0; i < 2; i++) Seen[0].SetMaskReasonText("", new Vector2(0, 10));
        Assert.Equal(first + new Vector2(0, 10), text.Position);
        Seen[0].SetSceneEvaluationScoreAndRank(1500);
        Assert.Equal("D", Seen[0].Object.Find("sceneEvaluationRank")!.Get<RankMark>()!.Rank);
    }
}
