/*
 * Lists summed records from the stored matches and lets the player narrow them down. SceneStart
 * creates one RecordFilterState that the scene and both result views share, restores the saved
 * filters into it, and binds the controls. Each control writes its value into that state and then
 * calls ResetList, which rebuilds the visible list and the counts. ShowView switches between
 * batters and pitchers, which have separate thresholds. The match types and the dialog's choices
 * live in the FilterSetting, while the grade and the threshold are saved as preferences.
 */
using System.Globalization;
using Quorvin.Match.Records;
using R3;

namespace Quorvin.Scene;

/// The records of the player's cards in the latest matches. They can be filtered by opponent and number of appearances.
[TipsTag("common")]
[SceneManifest("MatchResultLog", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class MatchResultLogScene : SceneBase<MatchResultLogScene>
{
    const string LessThanPlateAppearances = "RESULT_LOG_LESS_THAN_PLATE_APPEARANCES", LessThanInningsPitched = "RESULT_LOG_LESS_THAN_INNINGS_PITCHED";
    const string ThresholdApplicableState = "THRESHOLD_APPLICABLE_STATE", PickerIndex = "RESULT_LOG_PICKER_INDEX";
    const int DefaultLessThanValue = 10;

    RecordFilterState recordFilterState = new();
    List<Model.Master.TeamGradeScore> grades = [];

    [Layout] readonly BatterResultView batterResultView = null!;
    [Layout] readonly PitcherResultView pitcherResultView = null!;
    [Layout] readonly TabController switchView = null!;
    [Layout] readonly Wheel evaluationPicker = null!;
    [Layout] readonly CommonHeader header = null!;
    [Layout] readonly Text storeCount = null!, maxStoreCount = null!, lessThan = null!;
    [Layout] readonly Toggle lessThanCheckbox = null!, mainMatchFilterCheck = null!, eventFilterCheck = null!,
        leagueFilterCheck = null!, rankingFilterCheck = null!;
    [Layout] readonly TextInput lessThanInputNumber = null!;
    [Layout] readonly Button clearRecordButton = null!;

    /// <summary>
    /// Usable only once SceneStart has put a store into the state; before that it is null.
    /// </summary>
    MatchResultStore Store => recordFilterState.ResultStore!;
    LogResultView OnShowingView => recordFilterState.IsPitcher ? pitcherResultView : batterResultView;
    /// <summary>
    /// Batters and pitchers keep separate numbers, so IsPitcher must be set before this key is
    /// read.
    /// </summary>
    string ThresholdKey => recordFilterState.IsPitcher ? LessThanInningsPitched : LessThanPlateAppearances;

    protected override void SceneStart()
    {
        // Both views get the same object, so a change made here reaches them without being copied.
        recordFilterState = batterResultView.RecordFilterState = pitcherResultView.RecordFilterState = new() { ResultStore = new() };
        recordFilterState.Setting.Load();
        batterResultView.EmptyWords = pitcherResultView.EmptyWords = Localize.I.Get(Store.IsBackupData() ? "MatchRecordsNobody" : "MatchRecordsNone");
        clearRecordButton.Object.Active = Store.IsBackupData();
        clearRecordButton.OnOneClick(ClearRecords);
        header.FilteringButton.Button.OnOneClick(ChooseFilter);
        InitPicker();
        Bind(mainMatchFilterCheck, FilterSetting.MatchType.Main);
        Bind(eventFilterCheck, FilterSetting.MatchType.Event);
        Bind(leagueFilterCheck, FilterSetting.MatchType.League);
        Bind(rankingFilterCheck, FilterSetting.MatchType.Ranking);
        InitThreshold();
        ShowFilter();
        switchView.SetTabClickAction(0, () => ShowView(pitchers: false));
        switchView.SetTabClickAction(1, () => ShowView(pitchers: true));
        switchView.SetTab(0);
    }

    public override void SceneBackKeyDelegate()
    {
        // The match type toggles change the setting without calling Save, so it is saved here
        // before the scene is left.
        recordFilterState.Setting.Save();
        base.SceneBackKeyDelegate();
    }

    void ShowView(bool pitchers)
    {
        // Comes first, because ThresholdKey and OnShowingView below both depend on it.
        recordFilterState.IsPitcher = pitchers;
        (batterResultView.Object.Active, pitcherResultView.Object.Active) = (!pitchers, pitchers);
        lessThan.Value = Localize.I.Get(pitchers ? "MatchResultLogLowerInningsPitched" : "MatchResultLogLowerPlateAppearances");
        // The state gets the number before the input does. If setting the text raises a change,
        // the handler in InitThreshold finds the same number and returns without saving or
        // rebuilding.
        lessThanInputNumber.Value = $"{recordFilterState.OverThanNum = PrefUtil.GetInt(ThresholdKey, DefaultLessThanValue)}";
        OnShowingView.Init();
        ResetList();
    }

    void ResetList()
    {
        OnShowingView.ResetList();
        // Counts only the matches that pass the grade and match type filters, whereas the limit
        // below is compared with the count of the store itself.
        storeCount.Value = Localize.I.Format("MatchRecordsCount", recordFilterState.GetMatchResultCount());
        // Explains the limit until the log is full.
        maxStoreCount.Value = Localize.I.Format(Store.GetMatchResultCount() < MatchResultStore.MaxStoreCount ? "MatchResultLogWithoutFirst"
            : "MatchResultLogExplanatory", MatchResultStore.MaxStoreCount);
    }

    void Bind(Toggle check, FilterSetting.MatchType kind)
    {
        // Set before subscribing, so that restoring the state doesn't rebuild the list.
        check.IsOn = recordFilterState.Setting.GetMatchTypeState(kind);
        // The handler looks up the setting at each change, so it also works after ChooseFilter has
        // replaced the object.
        Own(check.Changes.Subscribe(on =>
        {
            recordFilterState.Setting.SetMatchTypeState(kind, on);
            ResetList();
        }));
    }

    /// Only offers the grades that occur in the log.
    void InitPicker()
    {
        // The best score in the store is the upper end of the range and also limits the grades
        // offered below.
        recordFilterState.UpperGradeValue = Store.GetMaxGradeScore();
        // Keeps the first row of each letter, then drops those that start at or above the best
        // score. With minimums of 0, 100 and 200 and a best score of 200, the first two remain.
        // The first row stays in any case, so an empty log still leaves an option to choose.
        grades = [.. Master.TeamGradeScore.DistinctBy(LetterOf)
            .Where((grade, place) => place == 0 || grade.minimumGradeScore < recordFilterState.UpperGradeValue)];
        evaluationPicker.Options = grades.ConvertAll(LetterOf);
        // The saved value is a position in a list whose length varies with the log. A saved 5 with
        // three options becomes 2. It is set before subscribing, so restoring it plays no sound.
        evaluationPicker.Value = Math.Clamp(Preferences.GetInt(PickerIndex), 0, grades.Count - 1);
        recordFilterState.LowerGradeValue = grades[evaluationPicker.Value].minimumGradeScore;
        Own(evaluationPicker.Changes.Subscribe(index =>
        {
            Preferences.SetInt(PickerIndex, index);
            Preferences.Save();
            AudioManager.I.PlaySe(Sound.Detail);
            recordFilterState.LowerGradeValue = grades[index].minimumGradeScore;
            ResetList();
        }));
    }

    /// <summary>
    /// Cuts the digits off the end of the enum name, so grades that differ only in their number
    /// share one option.
    /// </summary>
    static string LetterOf(Model.Master.TeamGradeScore grade) => $"{(TeamEvaluateEnum)grade.teamGrade}".TrimEnd([.. "0123456789"]).ToUpperInvariant();

    void InitThreshold()
    {
        // Stored as 1 or 0, and off if nothing has been saved yet.
        lessThanCheckbox.IsOn = recordFilterState.CheckOverThan = PrefUtil.GetInt(ThresholdApplicableState, 0) > 0;
        Own(lessThanCheckbox.Changes.Subscribe(on =>
        {
            recordFilterState.CheckOverThan = on;
            PrefUtil.SetInt(ThresholdApplicableState, on ? 1 : 0);
            ResetList();
        }));
        Own(lessThanInputNumber.Changes.Subscribe(text =>
        {
            // NumberStyles.None accepts digits only, so an empty text, "-5" and "1,000" are
            // ignored, as is a number too large for an int. The last valid number stays in force.
            if (!int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number) || number == recordFilterState.OverThanNum) return;
            recordFilterState.OverThanNum = number;
            PrefUtil.SetInt(ThresholdKey, number);
            PrefUtil.Save();
            // Without the checkbox the number has no effect on the list, so it is only saved.
            if (recordFilterState.CheckOverThan) ResetList();
        }));
        // Restores the last number after an invalid input.
        Watch(() => World.Focus.Current == lessThanInputNumber, writes =>
        {
            // Also tidies valid input: "007" was taken as 7 and is now written as 7.
            if (!writes) lessThanInputNumber.Value = $"{recordFilterState.OverThanNum}";
        });
    }

    void ChooseFilter() => ResultLogFilterDialog.OpenAsObservable(recordFilterState.Setting).Subscribe(setting =>
    {
        // The dialog returns a different object from the one it was given. The views see it
        // because they hold the shared state, not the setting.
        recordFilterState.Setting = setting;
        setting.Save();
        ShowFilter();
        ResetList();
    });

    void ShowFilter()
    {
        header.FilteringButton.Object.InChildren<Text>()!.Value = recordFilterState.GetHeaderText();
        header.FilteringButton.ShowCount(recordFilterState.Setting.HiddenKinds);
    }

    void ClearRecords() => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("MatchResultLogClearTitle"),
        description = Localize.I.Get("MatchResultLogClearDetail"),
        okButton = OkCancelDialog.ButtonParameter.Ok() with { color = OkCancelDialog.ButtonColor.Yellow, se = Sound.Press },
    }).Where(yes => yes).Subscribe(_ =>
    {
        // Runs only after the player has agreed. The scene is then left at once, so its lists
        // aren't rebuilt.
        Store.DeletedBackUp();
        SceneManager.I.ChangePrevious();
    });
}
