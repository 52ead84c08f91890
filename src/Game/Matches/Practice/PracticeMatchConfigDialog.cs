/*
 * Lets the player set the conditions of a match against a friend's school and then requests it.
 * Show copies an Argument into the controls and GetCurrentArgument reads them back, so a new
 * condition has to be added to both. Submitting passes the result to DoMatch, which is static and
 * uses no control: it resolves the choices, sends a FriendOrderTask and, on success, moves to the
 * confirmation scene. The Argument travels along as LastArgument, from which PracticeMode reopens
 * this dialog for a rematch.
 */
using Quorvin.Match;
using Quorvin.Model.Master;

namespace Quorvin.Dialog;

/// Chooses the conditions for a match against a sister school.
public sealed partial class PracticeMatchConfigDialog : DialogBase<PracticeMatchConfigDialog, PracticeMatchConfigDialog.Argument>
{
    // Each value is the index of its toggle.
    public enum Weathers { Sunny, Rainy, Stormy, SlightlyCloudy }
    public enum BatFirst { BatFirst, FieldFirst, Random }
    public enum CalledGame { FiveInning, SevenInning, NoCalled }

    [Layout] readonly List<Toggle> weatherToggle = [], batFirstToggle = [], calledGame = [], teamSkill = [];
    [Layout] readonly Button closeButton = null!, submitButton = null!;
    [Layout] readonly Text schoolName = null!;
    [Layout] readonly Image crest = null!;
    [Layout] readonly PracticeTagSelector practiceTagSelector = null!;

    /// <summary>
    /// Remembered from Show, because no control holds it and GetCurrentArgument has to return it.
    /// </summary>
    Friendship friend = new();

    public override void Load()
    {
        closeButton.OnOneClick(Close);
        submitButton.OnOneClick(RequestMatch);
    }

    public override void Show(Argument arg)
    {
        friend = arg.Friend;
        schoolName.Value = friend.SchoolNameWithSuffix;
        crest.Picture = Crests.Of(friend.schoolName, friend.leaderCharacter?.uniform);
        weatherToggle[(int)arg.Weather].IsOn = true;
        batFirstToggle[(int)arg.BatFirst].IsOn = true;
        calledGame[(int)arg.CalledGame].IsOn = true;
        // Index 1 means on and index 0 off; GetCurrentArgument reads only index 1.
        teamSkill[arg.TeamSkillAvailability ? 1 : 0].IsOn = true;
        // Without tag information the selector is left as it is.
        if (arg.TagInformation is { } tags) practiceTagSelector.SetInformation(tags, arg.TagIdList);
    }

    /// <summary>
    /// Without a chosen class, both IDs become 0 and the list is empty, just as in a new Argument.
    /// </summary>
    public Argument GetCurrentArgument() => new()
    {
        Friend = friend,
        Weather = (Weathers)ChosenOf(weatherToggle),
        BatFirst = (BatFirst)ChosenOf(batFirstToggle),
        CalledGame = (CalledGame)ChosenOf(calledGame),
        TeamSkillAvailability = teamSkill[1].IsOn,
        TagCompetitionId = practiceTagSelector.Setting?.Information.Competition.id ?? 0,
        TagClassId = practiceTagSelector.Setting?.Information.Class.id ?? 0,
        TagIdList = practiceTagSelector.Setting?.TagCollection.Tags.Select(tag => tag.id).ToList() ?? [],
    };

    /// <summary>
    /// FindIndex gives -1 if no toggle is on. Math.Max turns that into 0, the first enum value,
    /// such as Sunny, so the casts above stay within their enums.
    /// </summary>
    static int ChosenOf(List<Toggle> toggles) => Math.Max(0, toggles.FindIndex(toggle => toggle.IsOn));

    void RequestMatch() => DoMatch(GetCurrentArgument());

    /// Loads the other school's team and shows both teams.
    public static void DoMatch(Argument arg)
    {
        // SelectedBatFirst may draw at random on each read, so it is read once and its result kept
        // here. The tags aren't part of this request; they go to the confirmation scene, and
        // PracticeMode.PlayBall sends them.
        var wanted = new PracticeMatchTask.Argument
        {
            Friend = arg.Friend,
            BatFirst = arg.SelectedBatFirst,
            CalledInning = arg.SelectedCalledInning,
            Weather = arg.SelectedWeather,
            TeamSkillAvailability = arg.TeamSkillAvailability,
        };
        var task = new FriendOrderTask(wanted);
        NetworkManager.I.Connect(new TaskListInfo(task)
        {
            OnSuccess = () =>
            {
                // Stadium and weather come from the answer, while the friend, the team skills and
                // the tags come from the player's choices. OfType drops tag IDs for which no row
                // is found.
                var match = task.FriendOrder!;
                MatchConfirmationScene.ChangeScene(new()
                {
                    opponent = match.GetOpponentMatchConfirmationUser(),
                    stadiumId = match.stadiumId,
                    weather = match.weather,
                    resourceAmount = match.resourceAmount,
                    orivelleStairsGameStageRequireResourceId = match.orivelleStairsGameStageRequireResourceId,
                    isPvp = true,
                    matchType = MatchCommon.MatchType.Practice,
                    argPractice = new()
                    {
                        Friend = wanted.Friend,
                        FriendOrderDetail = match,
                        TeamSkillAvailability = wanted.TeamSkillAvailability,
                        TagList = [.. arg.TagIdList.Select(Master.CompetitionChallengeTag.Get).OfType<CompetitionChallengeTag>()],
                        LastArgument = arg,
                    },
                });
            },
        });
    }
}
