/*
 * Plays the line-up screen through the hosted game and compares what its side panels show with the
 * draft and the stored notes. The constructor logs in and opens the screen before a test begins,
 * so the tests start from the same unedited team. Input goes in as taps, drags and keys on objects
 * found by name. The answer comes back as displayed text or from the shared Draft, whose origin
 * side stands for the team before the edits and whose editing side follows the moves.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Quorvin.Characters;
using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;
using static Quorvin.Scene.SchoolLineUp;

namespace Quorvin.Scene;

/// The information beside the field on the line-up screen: strength, captain, notes and details.
public sealed class LineUpInfoTests : GameFixture
{
    /// <summary>
    /// The user has to exist before UserTask is sent, and the scene has to be shown before a test
    /// looks for its objects by name.
    /// </summary>
    public LineUpInfoTests()
    {
        game.Become("user", new { loginDaysCount = 2 });     // there are no bonuses on the first day
        game.Send(new UserTask());
        OrderFormationScene.ChangeScene();
        game.Until(() => game.Shows<OrderFormationScene>());
        game.Host.Seconds(0.5f);
    }

    /// <summary>
    /// Looks for the text only inside the given part, because names such as "score" or "strength"
    /// mean little alone. A missing part or text fails here and not in the comparison.
    /// </summary>
    string Read(string part, string text) => game.Host.Find(part).Find(text)!.Get<Text>()!.Value;

    [Fact]
    public void The_plate_tells_what_a_move_does_to_the_team()
    {
        Assert.Equal($"{Draft.OriginStrength.Score.TotalScore:N0}", Read("teamScore", "score"));
        // This offset carries the third base icon onto the shortstop, so the two exchange
        // positions.
        game.Host.Drag("thirdIcon", 94, 100);
        game.Host.Seconds(0.3f);
        var (before, after) = (Draft.OriginStrength.Score.TotalScore, Draft.EditingStrength.Score.TotalScore);
        Assert.NotEqual(before, after);
        Assert.Equal($"{after:N0}", Read("teamScore", "score"));
        var plate = game.Host.Find("teamScore");
        // A fall from 10,000 to 9,500 expects (false, true). A tie would expect no arrow, which is
        // why the totals must differ first.
        Assert.Equal((after > before, after < before), (plate.Find("upArrow")!.Active, plate.Find("downArrow")!.Active));
    }

    [Fact]
    public void The_bonuses_are_named_one_by_one()
    {
        var plate = game.Host.Find("partsPlate");
        // Takes the digits and commas after each colon. From ": 1,200" the group holds "1,200",
        // and NumberStyles.Number lets the comma pass, which gives 1200.
        var named = Regex.Matches(plate.Get<Hint>()!.Words, @": ([\d,]+)").Select(points => int.Parse(points.Groups[1].Value, NumberStyles.Number));
        // The space before the sum keeps a longer number from passing: "11,500" ends with "1,500"
        // but not with " 1,500".
        Assert.EndsWith($" {named.Sum():N0}", plate.Find<Text>("parts").Value);
    }

    /// The bench counts by its average, which isn't any player's fault.
    [Fact]
    public void A_free_seat_that_is_filled_never_looks_like_a_loss()
    {
        // A copy, because the full order is put back after the one with the gap has become the
        // origin.
        var (full, captain) = (Draft.EditingOrder.Copies(), Draft.EditingCaptainId);
        var weakest = full.Where(cell => cell is { id: not 0, IsBenchMember: true }).MinBy(cell => cell.EvaluationScore)!;
        // The seat stays in the list with its batting order and without a girl, so only the
        // bench's average changes. Scores of 900, 800 and 400 average 700, but without the 400
        // they average 850.
        Draft.ReplaceNewOrder(full.ConvertAll(cell => cell == weakest ? new() { battingOrder = cell.battingOrder } : cell), captain);
        Draft.NotifyOriginOrderChanged();
        Draft.SetEditingOrder(full, captain);
        Draft.NotifyEditingOrderChanged();
        // Proves that the number really falls; otherwise the missing arrow would say nothing.
        Assert.True(Draft.EditingStrength.Score.TotalScore < Draft.OriginStrength.Score.TotalScore);
        Assert.False(game.Host.Find("teamScore").Find("downArrow")!.Active);
    }

    [Fact]
    public void Out_of_her_position_a_girl_shows_why_she_is_weaker()
    {
        Assert.False(game.Host.Find("shortStopIcon").Find("fit")!.ActiveInTree);
        game.Host.Drag("thirdIcon", 94, 100);
        game.Host.Seconds(0.3f);
        game.Host.Tap("legendButton");
        Assert.True(game.Host.Find("fitNote").Active);
        var icon = game.Host.Find("shortStopIcon");
        Assert.True(icon.Find("fit")!.ActiveInTree);
        // Read before the dialog opens, from the cell behind the icon, so it is her score as a
        // shortstop that the dialog has to repeat.
        int here = icon.Get<OrderCharacterIcon>()!.TeamCharacterCache!.EvaluationScore;

        game.Host.Tap("shortStopIcon", 1);
        Await<CharacterDetailDialog>();
        Assert.Equal($"{here:N0}", Read("strengthInPlace", "strength"));
        Assert.Equal(Localize.I.Get("DetailInLineUp"), Read("strengthInPlace", "words"));
    }

    [Fact]
    public void A_closer_who_could_start_shows_what_she_is_for_and_how_little_she_would_count()
    {
        School.Own(1450012, 30);
        Tap("legendButton");
        Tap("pitcherIcon");
        // The legend was opened only to show that the list of candidates takes its place.
        Assert.False(game.Host.Shows("legend"));
        Assert.Equal(Model.Position.Index.Closer, game.Host.Find("candidate").InChildren<PositionMark>()!.Position);
        game.Host.Tap("candidate", 1);
        Await<CharacterDetailDialog>();
        // She is owned but not in the team, hence other words than for a girl who already has a
        // place.
        Assert.Equal(Localize.I.Get("DetailIfLinedUp"), Read("strengthInPlace", "words"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_captain_stays_only_when_she_is_confirmed(bool confirms)
    {
        ulong before = Draft.EditingCaptainId;
        Tap("captainSettingButton");
        Tap("settingButton");
        ulong chosen = Draft.EditingCaptainId;
        // The button must have picked somebody else, or both outcomes would look alike.
        Assert.NotEqual(before, chosen);
        if (confirms) Tap("submitButton");
        else
        {
            game.Host.Key(Key.Escape);
            Tap("okButton");
        }
        // With captain 5 before and 6 chosen, confirming leaves 6 and backing out leaves 5. The
        // cached captain is gone either way.
        Assert.Equal((confirms ? chosen : before, null), (Draft.EditingCaptainId, Draft.CachedCaptainId));

        // A choice made elsewhere isn't reverted by the view that has closed.
        Draft.EditingCaptainId = chosen;
        Tap("battingOrderButton");
        Tap("formationButton");
        Assert.Equal(chosen, Draft.EditingCaptainId);
    }

    [Theory]
    [InlineData("formationButton", "okButton", true)]
    [InlineData("formationButton", "cancelButton", false)]
    [InlineData("captainSettingButton", "okButton", true)]     // the bonuses also lead away from the notes
    public void Changed_notes_are_never_lost_without_a_question(string wayOut, string answer, bool saved)
    {
        // Kept as a number, since the notes themselves are about to change.
        int border = Player.PolicyNote.Data!.policyNote!.staminaBorder;
        Tap("policyNoteButton");
        Tap("staminaBorderIncreaseButton");
        Tap("autoStealOrderPending");
        Tap(wayOut);
        Assert.True(game.Shows<OkCancelDialog>());
        Tap(answer);
        // Waits for the notes to close as well, because the scene is shown all the while and
        // proves nothing alone.
        game.Until(() => game.Shows<OrderFormationScene>() && !OrderFormationScene.CurrentInstance!.CheckViewActive(ViewType.PolicyNote));
        var stored = Player.PolicyNote.Data.policyNote!;
        // One tap is worth 500: from 2,000, okButton stores 2,500 and cancelButton leaves 2,000.
        // Stealing starts as true, so only a saved change makes it false.
        Assert.Equal(saved ? (border + 500, false) : (border, true), (stored.staminaBorder, stored.autoSteal));
    }

    [Fact]
    public void Notes_that_are_as_before_are_left_at_once()
    {
        Tap("policyNoteButton");
        Tap("staminaBorderIncreaseButton");
        Tap("staminaBorderDecreaseButton");
        Tap("formationButton");
        // Checked without waiting: up and down cancel out, so no question may come between.
        Assert.True(OrderFormationScene.CurrentInstance!.CheckViewActive(ViewType.Formation));
    }

    [Fact]
    public void Notes_show_who_would_come_in_and_say_when_there_is_nobody()
    {
        // Compared with == and not by flag, so this finds a girl whose only role is closing.
        var closer = Draft.EditingOrder.Find(cell => cell.PitcherTurn == Position.PitcherTurn.Stopper)!;
        var reliever = Draft.EditingOrder.Find(cell => cell.PitcherTurn == Position.PitcherTurn.Relief)!;
        Tap("policyNoteButton");
        Assert.Equal((PersonIds.Of(closer.Character!.CharacterProfileId), "NotesCloserText"), Told("closer"));
        Assert.Equal((null, "NotesNoOthers"), Told("others"));

        (closer.pitcherTurn, reliever.pitcherTurn) = (0, (int)(Position.PitcherTurn.Relief | Position.PitcherTurn.Stopper));
        // The roles were written straight into the cells, so the views learn of them only by this
        // call.
        Draft.NotifyEditingOrderChanged();
        // The reliever now holds both roles and counts as the closer, while the former closer has
        // none and appears among the others.
        Assert.Equal((PersonIds.Of(reliever.Character!.CharacterProfileId), "NotesCloserText"), Told("closer"));
        Assert.Equal((PersonIds.Of(closer.Character.CharacterProfileId), "NotesOthersText"), Told("others"));

        reliever.pitcherTurn = (int)Position.PitcherTurn.Relief;
        Draft.NotifyEditingOrderChanged();
        Assert.Equal((null, "NotesNoCloser"), Told("closer"));

        (string? Person, string? Words) Told(string note)
        {
            // Searches inactive objects too, because the figure is hidden when there is nobody to
            // show. That case is returned as a null person, with the key of the text beside it.
            var figure = game.Host.Find(note == "others" ? "otherPitcher" : note).InChildren<SmallFigure>(inactive: true)!;
            return (figure.Object.Active ? figure.Person : null, game.Host.Find($"{note}Text").Get<Text>()!.Key);
        }
    }

    [Fact]
    public void The_details_list_everybody_with_what_counts_where_she_plays()
    {
        Tap("detailInformationButton");
        var rows = game.Host.World.Scenes.Find<OrderDetailedInformationDialog>()!.Object.AllInChildren<OrderMemberStatusComponent>();
        // Free seats keep their row, so there are 18 rows however many girls there are, and only
        // those with an id count as available.
        Assert.Equal((18, Draft.EditingOrder.Count(cell => cell.id != 0)), (rows.Count, rows.Count(row => row.Available)));
        var pitching = Draft.EditingOrder.Where(cell => OrderMemberStatusComponent.ShowAsPitcher(cell)).ToList();
        Assert.Equal(pitching.Count, rows.Count(row => row.Object.Find("pitcherStatus")!.Active));
        // Without a pitcher on the bench the count above would cover the mound alone.
        Assert.Contains(pitching, cell => cell.IsBenchMember);
        Tap("skillTab");
        Assert.All(rows, row => Assert.Equal((row.Available, false), (row.Object.Find("skillGradeStatus")!.Active, row.Object.Find("fielderStatus")!.Active)));
    }
}
