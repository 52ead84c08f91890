/*
 * Checks the scene that lists match records: what it counts, which choices it keeps and how
 * records are cleared. Play writes results straight into MatchResultStore, without a match being
 * run, and Open then enters the scene, so the tests that need records call Play first. After that
 * they tap objects by name and read LogResultView.ItemCount.
 */
using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Records;
using Quorvin.Model;

namespace Quorvin.Scene;

/// The list of records in the game.
public sealed class MatchRecordsTests : GameFixture
{
    LogResultView View => game.Host.World.Scenes.Find<LogResultView>()!;

    void Open()
    {
        MatchResultLogScene.ChangeScene();
        game.Until(() => game.Shows<MatchResultLogScene>());
        game.Host.Seconds(1);
    }

    /// Everybody has played; the first girl has the most hits.
    static void Play(int grade)
    {
        // Hits fall with a girl's place in the list: 4, 3, 2, 1, then 0 for the fifth and later
        // ones, as Math.Max stops them from going below zero.
        var records = Player.Character.Characters.Select((girl, n) => new RecordCalculator.Record
            { TeamCharacter = new() { id = girl.id }, PlateAppearances = 4, Hits = Math.Max(0, 4 - n), GetOutInInnings = [3] });
        new MatchResultStore().AddResult(new() { GradeScore = grade, Type = MatchCommon.MatchType.Main, MatchRecords = [.. records] });
    }

    [Fact]
    public void Without_a_match_there_is_nothing_to_clear()
    {
        Open();
        Assert.Equal((0, false), (View.ItemCount, game.Sees("clearRecordButton")));
        game.Tap("pitchingTab");
        game.Tap("byEra");
        Assert.Equal(0, View.ItemCount);
    }

    [Fact]
    public void What_the_player_chooses_is_there_the_next_time()
    {
        Play(1000);
        Play(5000);
        Open();
        int all = Player.Character.Characters.Count;
        Assert.Equal(all, View.ItemCount);
        game.Tap("byHits");
        game.Tap("lessThanCheckbox");
        Assert.Equal(0, View.ItemCount);        // eight times at bat aren't more than ten
        // Two matches of 4 plate appearances make 8 for each girl, which is more than 7, so they
        // all come back.
        game.Host.Find("lessThanInputNumber").Get<TextInput>()!.Value = "7";
        game.Host.Seconds(0.6f);
        Assert.Equal(all, View.ItemCount);

        SceneManager.I.ChangePrevious();
        game.Until(() => game.Shows<MyPageScene>());
        Open();
        Assert.Equal(("7", all), (game.Host.Find("lessThanInputNumber").Get<TextInput>()!.Value, View.ItemCount));
        Assert.True(game.Host.Find("byHits").Find("chosen")!.Active);
        // Play stores its matches as Main, so leaving that kind out empties the list.
        game.Tap("mainMatchFilterCheck");
        Assert.Equal(0, View.ItemCount);
    }

    [Fact]
    public void What_is_no_number_gives_way_to_the_one_that_counts()
    {
        Open();
        var number = game.Host.Find("lessThanInputNumber").Get<TextInput>()!;
        string before = number.Value;
        game.Host.World.Focus.Set(number);
        // The empty text may stand while the input has the focus; only when the focus goes does
        // the earlier number return.
        number.Value = "";
        game.Host.Seconds(0.6f);
        Assert.Equal("", number.Value);
        game.Host.World.Focus.Set(null);
        game.Host.Seconds(0.1f);
        Assert.Equal(before, number.Value);
    }

    [Fact]
    public void Cleared_records_are_gone()
    {
        Play(1000);
        Open();
        game.Tap("clearRecordButton");
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(1);
        game.Tap("okButton");
        game.Until(() => game.Shows<MyPageScene>());
        Assert.False(new MatchResultStore().IsBackupData());
    }
}
