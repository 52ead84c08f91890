/*
 * Pages through the records of played levels, with the best batter and pitcher of each. Show
 * stores the argument and opens the last record of the list. Buttons and swipes then all go
 * through Set, which checks the index and redraws the page, so currentIndex changes only there.
 */
namespace Quorvin.Dialog;

/// The record of each level that was played, and its most valuable player. The newest comes first.
public sealed class LeagueMatchMVPDialog : DialogBase<LeagueMatchMVPDialog, LeagueMatchMVPDialog.Argument, bool>
{
    /// <param name="IsLevelEndTiming">A level has just ended, and only that one is shown.</param>
    public sealed record Argument(List<LeagueMatchCareerStatisticElement> careerStatistic, bool IsLevelEndTiming);

    [Layout] readonly LeagueMatchLevelIconPresenter levelIconPresenter = null!;
    [Layout] readonly Image batterImage = null!, pitcherImage = null!;
    [Layout] readonly Text titleText = null!, batterName = null!, pitcherName = null!, rankText = null!, statisticText = null!;
    [Layout] readonly SceneObject pager = null!, celebration = null!;
    [Layout] readonly Marks pages = null!;
    [Layout] readonly Button leftButton = null!, rightButton = null!, okButton = null!;
    [Layout] readonly SwipeDetector swipeDetector = null!;

    Argument argument = null!;
    int currentIndex;

    protected override void OnCreated()
    {
        okButton.OnOneClick(() => Close(false));
        leftButton.OnClick(() => Set(currentIndex - 1));
        rightButton.OnClick(() => Set(currentIndex + 1));
        swipeDetector.SetCallback(new() { RightCallback = () => Swipe(-1), LeftCallback = () => Swipe(1) });
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        // At the end of a level the title from the layout stays.
        if (!argument.IsLevelEndTiming) titleText.Value = Localize.I.Get("LeagueMatchCareerStatisticsEmptyTile");
        celebration.Active = argument.IsLevelEndTiming;
        pager.Active = argument.careerStatistic.Count > 1;
        pages.Count = argument.careerStatistic.Count;
        // The newest record is the last in the list: with three records, index 2 is opened and
        // only the left button works. An empty list gives -1, which Set refuses.
        Set(argument.careerStatistic.Count - 1);
    }

    /// <summary>
    /// Swipes are possible at either end too, where no button limits them, so the sound depends on
    /// whether Set found a page.
    /// </summary>
    void Swipe(int step)
    {
        if (Set(currentIndex + step)) AudioManager.I.PlaySe(Sound.Switch);
    }

    /// <summary>
    /// Returns false for an index outside the list and leaves the current page as it is.
    /// </summary>
    bool Set(int index)
    {
        if (argument.careerStatistic.ElementAtOrDefault(index) is not { } level) return false;
        currentIndex = index;
        statisticText.Value = Localize.I.Format("LeagueRecord", level.winCount, level.loseCount, level.drawCount);
        ShowBest(batterImage, batterName, level.heroines?.fielderCharacterId ?? 0);
        ShowBest(pitcherImage, pitcherName, level.heroines?.pitcherCharacterId ?? 0);
        // The record holds the level's id, while the icon and the text key need its number. An
        // unknown level counts as 0 and gets no name.
        int number = Master.LeagueMatchLevel.Get(level.leagueMatchLevelId)?.level ?? 0;
        levelIconPresenter.Present(number);
        rankText.Value = number == 0 ? "" : Localize.I.Get($"LeagueMatchLevel{number}");
        (leftButton.Interactable, rightButton.Interactable) = (index > 0, index < argument.careerStatistic.Count - 1);
        pages.Value = index;
        return true;
    }

    /// <summary>
    /// Without a card, picture and name are emptied, so that nothing remains from the page shown
    /// before.
    /// </summary>
    static void ShowBest(Image picture, Text name, int characterId)
    {
        var card = Master.Character.Get(characterId);
        picture.Picture = card?.GetCharacterListLargeSprite();
        name.Value = card?.GetCharacterProfile()?.FullName ?? "";
    }
}
