/*
 * Leads from a chosen opponent to the running match. SceneStart checks the data and shows the
 * teams or the tag pages, ConfirmStart checks whether the player may begin, Begin gets the answer
 * that opens the match, and MatchStart builds the game from it. A resumed match skips the player's
 * part and goes straight from SceneStart to Begin. The chosen tags live in tagModel, and ShowTeams
 * works out their effects anew each time. Match and tagModel are set only in SceneStart, so the
 * other steps rely on it having run.
 */
using Quorvin.Match;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;
using R3;

namespace Quorvin.Scene.Competition;

/// Both teams before a match of the tournament. Challenge tags make the match harder and a win worth more.
[TipsTag("match")]
[SceneManifest("CompetitionConfirmation")]
public sealed class CompetitionConfirmationScene : SceneBase<CompetitionConfirmationScene, CompetitionMatch>
{
    /// <summary>
    /// Handed to the result argument for the match; this scene plays other music.
    /// </summary>
    const string MusicOfMatch = "bgm_067";

    [Layout] readonly MatchCommonBg bg = null!;
    [Layout] readonly CompetitionPlayerTeamView playerTeamView = null!;
    [Layout] readonly MatchConfirmationTeam opponentTeamView = null!;
    [Layout] readonly MatchConfirmationWeather weathers = null!;
    [Layout] readonly Text winPoint = null!, losePoint = null!;
    [Layout] readonly MatchVsButton matchVsButton = null!;
    [Layout] readonly MatchSettingMenu settingMenu = null!;
    [Layout] readonly Button tagReviewButton = null!;
    [Layout] readonly SceneObject tagsChosen = null!;
    [Layout] readonly ChallengeTagPages tagPages = null!;

    ChallengeTagSetting tagModel = null!;

    public CompetitionMatch Match { get; private set; } = null!;

    /// <summary>
    /// Relies on the check in SceneStart, which leaves the scene if there is no current tournament.
    /// </summary>
    static Model.Competition Current => Player.Competition.CurrentCompetition!;

    protected override void OnCreated()
    {
        matchVsButton.OnOneClick(ConfirmStart);
        tagReviewButton.OnOneClick(() => tagPages.Open(tagModel));
        tagPages.OnClose = () =>
        {
            Match.HasChosenTags = true;     // the player isn't asked again when she comes back from the line-up
            ShowTeams();
            IgnoreSecondClick();
        };
    }

    protected override void SceneStart(CompetitionMatch? match)
    {
        // Without an opponent or a status there is nothing to confirm, so the scene goes back to
        // the top. Match may then still be null.
        if (match == null || Player.Competition.CurrentCompetition is not { Status: not null })
        {
            CompetitionTopScene.SceneStartWithForceUpdateCompetition();
            return;
        }
        Match = match;
        AudioManager.I.PlayBgm("bgm_005", isLoop: true, fade: false);
        weathers.Set(match.Weather);
        bg.SetBg(match.Weather, match.StadiumId, match.GetOpponentMatchConfirmationUser().Uniform);
        matchVsButton.SetConsumptionResource(0, match.RequireAct);
        tagModel = new(match.NpcMatch);
        // A resumed match keeps its tags, even if they are no longer allowed today.
        if (match.RestoreGame)
        {
            ShowTeams();
            Begin();
            return;
        }
        // Tags that aren't allowed are removed before the choice is saved and before it decides
        // whether the pages open. A resumed match has already left the method.
        ChallengeTagDialogHelper.TakeOffInvalid(tagModel.TagCollection);
        tagModel.SaveTagPref();
        // Tags are offered only against other players' teams, and only if at least one of them
        // isn't ruled out by the number of matches left.
        bool hasTags = !match.NpcMatch && tagModel.ShowUpTags.Exists(tag => !tag.IsInsufficientMatchCountTag());
        tagReviewButton.Object.Active = hasTags;
        // Without chosen tags, the page doesn't open by itself. Its button still does.
        if (hasTags && !match.HasChosenTags && tagModel.TagCollection is { Tags.Count: > 0, IsSkipTagStatus: false }) tagPages.Open(tagModel, bySelf: true);
        else ShowTeams();
    }

    /// The line-up may have been changed in the meantime.
    public override void Unmask()
    {
        base.Unmask();
        // Match is still null if this is called before SceneStart has accepted one.
        if (Match != null) ShowTeams();
    }

    // Includes the effects of the tags.
    void ShowTeams()
    {
        var tags = tagModel.TagCollection.Tags;
        int points = ChallengeTagTextExtension.GetPoint(tags);
        tagsChosen.Active = tags.Count > 0;
        // A tag for both teams counts twice: here for the player's team and below for the
        // opponent's.
        playerTeamView.SetOrder(tags.ValueOf(ChallengeTagType.PlayerCondition, ChallengeTagType.BothCondition),
            tags.ValueOf(ChallengeTagType.DefaultTideDiameter));
        // Reads whether the review button is active, so SceneStart sets that before it calls this
        // method.
        playerTeamView.UpdateScoreCorrection(points, tagReviewButton.Object.Active);
        (winPoint.Value, losePoint.Value) = (CompetitionMatch.FormatPoint(Match.PointsForVictory, true), CompetitionMatch.FormatPoint(Match.LosePoint, true));
        // Built anew each time. If one team were reused, the effect of the tags would be applied
        // again at every redraw.
        var opponent = Match.GetOpponentMatchConfirmationUser();
        opponent.SetCondition(tags.ValueOf(ChallengeTagType.OpponentCondition, ChallengeTagType.BothCondition));
        opponentTeamView.InitMember(opponent);
        opponentTeamView.SetMood(opponent.teamGradeScore, tags.ValueOf(ChallengeTagType.OpponentDefaultTide));
    }

    void ConfirmStart()
    {
        // The checks run from act points to line-up to scripts, and the first that fails ends the
        // attempt. Nothing has been sent to the server by then.
        if (MatchNotEnoughAct.NotEnoughAct(Match.RequireAct)) return;
        // Some cards can't be in the same team. The dialog has one button and leads to the
        // line-up, where this can be changed. Without team data the check passes.
        if (MyOrder.GetCannotCoexistCharacters(Player.Team.Data?.order?.Characters ?? []).Count > 0)
            OkCancelDialog.ShowSimpleDialog(Localize.I.Get("UrConstraintInOrderTitle"), Localize.I.Get("CompetitionOrderLegalCheck"), oneButton: true)
                .Subscribe(_ => CompetitionPlayerTeamView.GoToOrder());
        else if (MatchEntry.HasScripts()) Begin();
    }

    void Begin()
    {
        // A copy of the chosen tags, so that later changes to the collection don't reach a match
        // that has begun.
        var (competition, tags) = (Current, tagModel.TagCollection.Tags.ToList());
        // A resumed match whose answer was saved starts from it without asking the server, and is
        // given up if the answer can't be read. If no answer was saved, it goes on below and asks
        // like a new match, but marked as resumed.
        if (Match.RestoreGame && MatchRestoreManager.LoadPlayBallResponseData() is { } stored)
        {
            if (CompetitionPlayballTask.TryParseOrderForMatchRestore(stored, out var order)) MatchStart(order!, stored, tags);
            else MatchRestoreManager.GiveUp("its beginning can't be read");
            return;
        }
        var task = new CompetitionPlayballTask(competition.Id, Match.UserId, [.. tags.Select(tag => tag.id)]);
        // The match is stored together with the number of its request, so that it can be resumed
        // later.
        MatchEntry.Ask(task, number => MatchRestoreManager.StoreCompetitionMatch(Match, competition.Id, number), resumes: Match.RestoreGame,
            then: () => MatchStart(task.DetailOrder!, task.ResponseText!, tags));
    }

    /// <summary>
    /// Both ways through Begin end here, with the parsed order and the raw text it came from. The
    /// text is passed on to the game.
    /// </summary>
    void MatchStart(MatchDetailOrder order, string response, List<Model.Master.CompetitionChallengeTag> tags)
    {
        var match = new MatchConfirmationScene.Argument
        {
            matchType = MatchCommon.MatchType.Competition,
            opponent = Match.CompletionMaskOrder(order).GetOpponentMatchConfirmationUser(),
            isPvp = order.isPvp,
            stadiumId = Match.StadiumId,
            weather = Match.Weather,
            resourceAmount = Match.RequireAct,
        };
        var own = new MatchConfirmationUser();
        // The player's side is derived from the opponent's batFirst, so the opponent has to be
        // built first. The side is needed again for the result below.
        own.SetMyOrivelleMatchData(match.opponent.batFirst);
        own.SetCondition(tags.ValueOf(ChallengeTagType.PlayerCondition, ChallengeTagType.BothCondition));
        var result = new MatchResultScene.Argument { RestoreGame = Match.RestoreGame, OverrideBgmName = MusicOfMatch };
        MatchConfirmationScene.ResultSetPrevious(match, own.batFirst, result);
        // Notes class and points as they are now, because the tournament's data is reset after the
        // match. The result screen needs them to tell a rise from a fall.
        result.CompetitionParam = new()
        {
            BeforeClass = Current.Status?.CompetitionClass,
            BeforePoint = Current.Point,
            MatchInformation = Match,
            ChallengeTagPointCorrection = ChallengeTagTextExtension.GetPoint(tags),
        };
        var game = MatchEntry.CreateGame(match, own, result);
        (game.stopSetting, game.SelectedTags) = (settingMenu.StopSetting, tags);
        // Cleared only after the result has taken over the flag. Otherwise the next start with
        // this opponent would be treated as resumed as well.
        Match.RestoreGame = false;
        MatchEntry.Begin(this, game, response);
    }

    public override void SceneBackKeyDelegate()
    {
        // The back key closes one layer at a time: nothing happens while something is loading,
        // then the settings menu and the tag pages get their turn, and only then is the scene
        // left.
        if (ModalScreenManager.I.GetLoadingHandler().Showing || settingMenu.Back()) return;
        if (!tagPages.Back()) CompetitionTopScene.SceneStartWithForceUpdateCompetition();
    }
}
