/*
 * Shows one ranking table at a time, chosen by RankingType and Place. A tab leads to Turn, which
 * stores the type, shows the combo box that belongs to it and calls RequestRanking; a new choice
 * in a combo box calls RequestRanking directly. That method updates the headings at once, then
 * takes the table from rankings or requests it. ShowRanking puts the result into rows, from which
 * the list is drawn.
 */
namespace Quorvin.Scene.Competition;

/// The tables of regions, areas and the country. Loaded tables are kept until the player leaves the screen.
[TipsTag("common")]
[SceneManifest("CompetitionRanking", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CompetitionRankingScene : SceneBase<CompetitionRankingScene, Model.Competition>
{
    readonly Dictionary<(CompetitionRankingType Type, int Place), CompetitionRankingResponse> rankings = [];
    List<CompetitionRankUser> rows = [];

    [Layout] readonly TabController rankingSwitch = null!;
    [Layout] readonly ComboBoxLocal comboBoxLocal = null!;
    [Layout] readonly ComboBoxCompetitionArea comboBoxArea = null!;
    [Layout] readonly Text rankingTitle = null!, rankingText = null!, rankinConditionText = null!, nationConditionText = null!;
    [Layout] readonly CompetitionStatusBaseDisplay statusDisplay = null!;
    [Layout] readonly ScrollListPool list = null!;
    [Layout] readonly SceneObject notStartObject = null!;

    public Model.Competition? Model { get; private set; }
    public CompetitionRankingType RankingType { get; private set; } = CompetitionRankingType.Local;

    /// <summary>
    /// The numbers of regions and areas start at 1 and the indexes of the combo boxes at 0, hence
    /// the added one. The country has no places to choose from and uses 0.
    /// </summary>
    int Place => RankingType switch
    {
        CompetitionRankingType.Local => comboBoxLocal.SelectedIndex + 1,
        CompetitionRankingType.Area => comboBoxArea.SelectedIndex + 1,
        _ => 0,
    };

    protected override void OnCreated()
    {
        // The border goes below the last school on the final advancing rank. With two places and
        // the ranks 1, 2, 2, 3 it belongs to the third row: the second has the same rank after it.
        // The last row of a table gets none.
        list.OnShow += (index, row) => row.Get<RankingItem>()!.Show(rows[index], IsBorder(index));
        comboBoxLocal.OnValueChangedEvent = comboBoxArea.OnValueChangedEvent = _ => RequestRanking();
    }

    protected override void SceneStart(Model.Competition? competition)
    {
        competition ??= Player.Competition.CurrentCompetition;
        if (competition == null) return;
        // This reverses Place: region 5 is at index 4. On the first start Model is still null
        // here, so a change reported by the boxes would not send a request yet.
        comboBoxLocal.SelectedIndex = competition.LocalId - 1;
        comboBoxArea.SelectedIndex = (competition.Area?.id ?? 0) - 1;
        Model = competition;
        statusDisplay.SetStatus(competition);
        for (int tab = 0; tab < rankingSwitch.TabCount; tab++)
        {
            // Declared inside the loop so that each action keeps its own type; capturing tab would
            // leave all actions with its final value.
            var type = (CompetitionRankingType)(tab + 1);
            rankingSwitch.SetTabClickAction(tab, () => Turn(type));
        }
        // This comes last because Turn needs Model, and the actions have to be registered before a
        // tab is set.
        rankingSwitch.SetTab(0);
    }

    void Turn(CompetitionRankingType type)
    {
        RankingType = type;
        (comboBoxLocal.Object.Active, comboBoxArea.Object.Active) = (type == CompetitionRankingType.Local, type == CompetitionRankingType.Area);
        RequestRanking();
    }

    void RequestRanking()
    {
        if (Model == null) return;
        ShowConditions();
        // The key is fixed before the request, because RankingType and Place can change before the
        // answer arrives.
        var key = (RankingType, Place);
        if (rankings.TryGetValue(key, out var known)) ShowRanking(known);
        else
        {
            var task = new CompetitionRankingTask(Model.Id, RankingType, Place);
            NetworkManager.I.Connect(new(task)
            {
                OnSuccess = () =>
                {
                    // The table is stored even if the player has moved on, so coming back to it
                    // needs no second request.
                    rankings[key] = task.RankingResponse!;
                    // The player may have switched to another table in the meantime.
                    if (key == (RankingType, Place)) ShowRanking(task.RankingResponse!);
                },
            });
        }
    }

    void ShowRanking(CompetitionRankingResponse response)
    {
        // The rows are replaced before the count is set, since the list reads them by index.
        rows = response.OneListForRankUser;
        notStartObject.Active = rows.Count == 0;
        list.SetItemCount(rows.Count);
    }

    // Schools below this row don't advance.
    bool IsBorder(int index) => RankingType == CompetitionRankingType.Area && Master.CompetitionArea.Get(Place) is { } area
        && rows[index].Rank == area.nationalRankingUserNum && index + 1 < rows.Count && rows[index + 1].Rank != rows[index].Rank;

    void ShowConditions()
    {
        var (status, own, national) = (Model!.Status, Model.Status?.CompetitionClass, Master.CompetitionClass.FirstNationalClass(Model));
        int border = national?.borderPoint ?? 0;
        // Here from is the class at which this table begins for a school, and elsewhere is the key
        // of the words for a region or area that isn't the school's own, or null. The country is
        // never elsewhere.
        var (title, places, rank, from, elsewhere) = RankingType switch
        {
            CompetitionRankingType.Local => (
                Localize.I.Format("CompetitionTitleFormat", comboBoxLocal.SelectLocal?.title),
                Localize.I.Format("CompetitionNationalPlaceOne", border),
                status?.LocalRank ?? 0, Master.CompetitionClass.RankingTargetStartClass(Model),
                Place == Model.LocalId ? null : "CompetitionRankingNotAffiliation"),
            CompetitionRankingType.Area => (
                Localize.I.Format("CompetitionTitleFormat", comboBoxArea.SelectArea?.title),
                Localize.I.Format("CompetitionNationalPlaces", Master.CompetitionArea.Get(Place)?.nationalRankingUserNum, border),
                status?.AreaRank ?? 0, Master.CompetitionClass.FirstAreaClass(Model),
                Place == Model.Area?.id ? null : "CompetitionRankingAreaNotAffiliation"),
            _ => (Localize.I.Get("CompetitionTitle"), "", status?.NationalRank ?? 0, national, null),
        };
        (rankingTitle.Value, nationConditionText.Value) = (title, places);
        // A school without a class counts as below in each table. With a class, it is below only
        // if from is known and higher.
        bool below = own == null || from != null && own < from;
        rankinConditionText.Value = elsewhere == null && below ? Localize.I.Format("CompetitionRankinConditionFormat", from?.title) : "";
        // The order of the cases matters: a foreign table comes first, then a class that is too
        // low, then a rank that isn't there yet. A missing rank has become 0 above and so ends in
        // the words for waiting.
        rankingText.Value = elsewhere != null ? Localize.I.Get(elsewhere) : below ? "-" : rank < 1 ? Localize.I.Get("CompetitionRankingWaitRefresh")
            : CompetitionMatch.FormatRank(rank);
    }
}
