/*
 * Shows a school's trophies in sorted pages, and the champion's flag if the school holds it.
 * SceneStart loads either the player's trophies or another school's, and both answers meet in
 * CreateMain. From then on each change of page or sorting goes through Change, which applies it,
 * redraws with UpdateAll and stores the view. UpdateAll keeps currentPage in range, so callers may
 * set it freely. The field other is null for the player's own school and decides on saving and on
 * the way back.
 */
using System.Globalization;
using Quorvin.Scene.Competition;
using R3;

namespace Quorvin.Scene;

/// The trophies of a school, eight per shelf. The flag of a national champion hangs beside them.
[TipsTag("common")]
[SceneManifest("Trophy", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class TrophyScene : SceneBase<TrophyScene, TrophyScene.Argument>
{
    /// The data of another school.
    public sealed record Argument(ulong friendUserId, string schoolName);

    readonly List<TrophyImage> places = [];
    List<Trophy> trophies = [];
    Argument? other;
    int currentPage;
    TrophyCommon.SortingType sortingType;
    TrophyCommon.SortingOrder sortingOrder;

    [Layout] readonly SceneObject shelf = null!, promises = null!, emptyText = null!, pagination = null!, sorting = null!;
    [Layout] readonly TrophyImage trophy = null!;
    [Layout] readonly TrophyDetail detail = null!;
    [Layout] readonly Text textSchoolName = null!, textPage = null!, textSortingType = null!;
    [Layout] readonly Button buttonOrderBy = null!, buttonSortingType = null!, buttonLeft = null!, buttonRight = null!;
    [Layout] readonly Button flagSwitchButton = null!, trophySwitchButton = null!, gloriousHistoryButton = null!;
    [Layout] readonly Text competitionTitle = null!;
    [Layout] readonly Animator animatorForFlag = null!;
    [Layout] readonly CompetitionGloriousHistoryPresenter gloriousHistoryPresenter = null!;

    /// <summary>
    /// The last page, counted from 0: 8 trophies give 0, 9 give 1, and an empty list gives 0.
    /// </summary>
    int PageMax => Math.Max(0, (trophies.Count - 1) / TrophyCommon.MaxInThePage);

    protected override void OnCreated()
    {
        for (int i = 0; i < TrophyCommon.MaxInThePage; i++)
        {
            places.Add(trophy.Object.Copy<TrophyImage>(shelf));
            places[i].OnSelect += detail.SetDetail;
        }
        // Nothing shows until UpdateAll knows how many trophies there are.
        detail.Object.Active = emptyText.Active = pagination.Active = sorting.Active = false;
        places.ForEach(place => place.Object.Active = false);
        // Swaps Ascending, 0, and Descending, 1.
        buttonOrderBy.OnOneClick(() => Change(() => sortingOrder = 1 - sortingOrder));
        buttonSortingType.OnOneClick(() => TrophySortingDialog.OpenAsObservable(sortingType).Subscribe(chosen => Change(() => sortingType = chosen)));
        // No bounds check is needed, as UpdateAll clamps the page and disables the button at
        // either end.
        buttonLeft.OnOneClick(() => Change(() => currentPage--));
        buttonRight.OnOneClick(() => Change(() => currentPage++));
        flagSwitchButton.Object.Active = trophySwitchButton.Object.Active = false;
        flagSwitchButton.OnOneClick(() => ShowFlag(true));
        trophySwitchButton.OnOneClick(() => ShowFlag(false));
        gloriousHistoryButton.OnOneClick(() => gloriousHistoryPresenter.Object.Active = true);
    }

    protected override void SceneStart(Argument? argument)
    {
        other = argument;
        textSchoolName.Value = Localize.I.Format("TrophySchoolName", argument?.schoolName ?? Player.User.User?.FullSchoolName);
        if (argument != null)
        {
            var theirs = new ExhibitionTrophiesTask(argument.friendUserId);
            NetworkManager.I.Connect(new(theirs) { OnSuccess = () => CreateMain(theirs.Trophies, theirs.ChampionFlagHolder) });
            return;
        }
        // Only the player's own school has a stored view; without one it starts at the first page,
        // by date, ascending.
        currentPage = PrefUtil.GetInt(TrophyCommon.PrefKeyCurrentPage, 0);
        sortingType = (TrophyCommon.SortingType)PrefUtil.GetInt(TrophyCommon.PrefKeySortingType, 0);
        sortingOrder = (TrophyCommon.SortingOrder)PrefUtil.GetInt(TrophyCommon.PrefKeySortingOrder, 0);
        var own = new TrophiesTask();
        NetworkManager.I.Connect(new(own) { OnSuccess = () => CreateMain(own.Trophies?.trophies ?? [], own.Trophies is { championFlagHolder: true }) });
    }

    void CreateMain(List<Trophy> list, bool championFlagHolder)
    {
        // Trophies without master data have no title or picture, so they must not take up places
        // or pages.
        trophies = [.. list.Where(trophy => trophy.MasterData != null)];
        UpdateAll();
        // Without the flag both switch buttons stay hidden, as OnCreated left them.
        if (!championFlagHolder) return;
        var road = new CompetitionGloriousHistoryTask();
        NetworkManager.I.Connect(new(road)
        {
            OnSuccess = () =>
            {
                if (road.GloriousHistory is not { } history) return;
                gloriousHistoryPresenter.GloriousHistory = history;
                competitionTitle.Value = history.Competition?.title ?? "";
                ShowFlag(true);
            },
        });
    }

    void ShowFlag(bool flag)
    {
        (flagSwitchButton.Object.Active, trophySwitchButton.Object.Active) = (!flag, flag);
        // One trigger serves both directions, so the animator decides which way to go; showing one
        // button at a time makes the calls alternate.
        animatorForFlag.SetTrigger("Move");
    }

    /// The player's own trophies are a part of the club room.
    public override void SceneBackKeyDelegate()
    {
        // Closes one layer at a time: the history, then the detail, and only then the scene.
        if (gloriousHistoryPresenter.Object.Active) gloriousHistoryPresenter.End();
        else if (detail.Object.Active) detail.Object.Active = false;
        else if (other != null) base.SceneBackKeyDelegate();
        else if (ModalScreenManager.I.GetLoadingHandler().Hidden) ClubRoomScene.ChangeScene(option: SceneOption.ForceClearHistory);
    }

    void Change(Action change)
    {
        change();
        UpdateAll();
        // Another school's view must not overwrite the stored one. Saving after UpdateAll stores
        // the clamped page.
        if (other != null) return;
        PrefUtil.SetInt(TrophyCommon.PrefKeyCurrentPage, currentPage);
        PrefUtil.SetInt(TrophyCommon.PrefKeySortingType, (int)sortingType);
        PrefUtil.SetInt(TrophyCommon.PrefKeySortingOrder, (int)sortingOrder);
        PrefUtil.Save();
    }

    void UpdateAll()
    {
        // Comes first, since a stored page may be too high by now: page index 5 with 17 trophies
        // becomes 2.
        currentPage = Math.Clamp(currentPage, 0, PageMax);
        trophies = Sort(trophies, sortingType, sortingOrder);
        emptyText.Active = trophies.Count == 0;
        sorting.Active = trophies.Count > 1;
        pagination.Active = PageMax > 0;
        textPage.Value = $"{currentPage + 1} / {PageMax + 1}";
        (buttonLeft.Interactable, buttonRight.Interactable) = (currentPage > 0, currentPage < PageMax);
        textSortingType.Value = Localize.I.Get($"{sortingType}");
        buttonOrderBy.Get<ToggleActiveObjects>()!.SetActiveState(sortingOrder == TrophyCommon.SortingOrder.Descending);
        var page = trophies.Skip(currentPage * TrophyCommon.MaxInThePage).Take(TrophyCommon.MaxInThePage).ToList();
        // Placeholders fill the rest of the shelf: with 3 trophies the first three are off.
        for (int i = 0; i < promises.Children.Count; i++) promises.Children[i].Active = i >= page.Count;
        for (int i = 0; i < places.Count; i++)
        {
            places[i].Object.Active = i < page.Count;
            if (i >= page.Count) continue;
            places[i].SetTrophy(page[i]);
            places[i].Rect.Pop(i);
        }
    }

    /// An unreadable date counts as the oldest.
    public static List<Trophy> Sort(IEnumerable<Trophy> trophies, TrophyCommon.SortingType type, TrophyCommon.SortingOrder order)
    {
        // The id settles ties, so equal trophies keep a fixed order from one redraw to the next.
        // Rarities 2, 1, 2 with ids 5, 6, 7 come out as 6, 5, 7, and reversed as 7, 5, 6.
        var sorted = trophies.OrderBy(trophy => type == TrophyCommon.SortingType.Rarity ? trophy.MasterData?.rarity ?? 0 : (DayOf(trophy) ?? default).Ticks)
            .ThenBy(trophy => trophy.trophyId);
        return order == TrophyCommon.SortingOrder.Ascending ? [.. sorted] : [.. sorted.Reverse()];
    }

    /// <summary>
    /// The invariant culture makes the result independent of the device's language. Null for
    /// unreadable text lets Sort and TrophyDetail each choose a fallback.
    /// </summary>
    public static DateTime? DayOf(Trophy trophy) =>
        DateTime.TryParse(trophy.createdAt, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : null;
}
