/*
 * Fills a newspaper page from the reached class, the match and the player's current team,
 * tournament and account, and reports when its animation has ended. SetContent does all the
 * filling in one call: it picks a heroine, writes the texts, then hands her profile id on so that
 * the two smaller pictures show other girls. Those pictures share one list of ids already used, so
 * the order in which they are filled matters.
 */
using System.Globalization;
using Quorvin.Match;
using Quorvin.Model.Master;

namespace Quorvin.Scene.MatchResult;

/// The newspaper that reports the school's rise in a tournament.
public sealed class ClassUpExtraAnimationController : Component
{
    /// The categories in which a player can appear in the newspaper.
    public enum CharacterTitleType { Hit, HomeRun, Rbi, StrikeOut, Era }

    /// <summary>
    /// Counts as year 1 in DateOf, hence the + 1 there: 2019 gives 1 and 2024 gives 6.
    /// </summary>
    const int FirstYearOfReiwa = 2019;

    static readonly CharacterTitleType[] PriorityHitterList = [CharacterTitleType.Hit, CharacterTitleType.HomeRun, CharacterTitleType.Rbi];

    [Layout] readonly Image heroineImage = null!;
    [Layout] readonly CharacterPerformance figures = null!;
    [Layout] readonly ClassUpExtraCharacterTitleDisplay subImageOne = null!, subImageTwo = null!;
    [Layout] readonly ClassUpExtraStartingMemberDisplay[] startingMembers = [];
    [Layout] readonly Text mainTitle = null!, body = null!, date = null!, score = null!, heroineName = null!;

    Animator Animator => field ??= Get<Animator>()!;

    public bool IsCompleted => Animator.NormalizedTime >= 1;

    public void SetContent(CompetitionClass reached, MatchResultScene.Argument match)
    {
        Object.Active = true;
        var (competition, team, user) = (Player.Competition.CurrentCompetition, Player.Team.Data?.order, Player.User.User);
        var best = Context.GameData?.Record.GetHeroineList().FirstOrDefault();
        // The first entry of the match record's heroine list leads; without a record or a
        // character there, the team's captain takes the place.
        var heroine = best?.TeamCharacter?.Character ?? team?.Captain;
        mainTitle.Value = Localize.I.Format($"ClassNewsTitle{reached.iconRank}", heroine?.ProfileMaster?.lastName);
        body.Value = Localize.I.Get($"ClassNewsBody{reached.iconRank}").Replace("$AREA", competition?.Area?.title).Replace("$LOCAL", competition?.Local?.title)
            .Replace("$SCHOOL", user?.FullSchoolName).Replace("$NAME", SkipperOf(user?.fullName));
        date.Value = DateOf(TimeManager.Now);
        score.Value = ScoreOf(match);
        heroineImage.Picture = heroine?.SkinCharacter?.GetCharacterListLargeSprite();
        heroineName.Value = heroine?.ProfileMaster?.FullName ?? "";
        // The figures come only from the match record, so they are left untouched when the captain
        // stands in.
        if (best != null) figures.SetData(best);
        ShowSubCharacter(competition?.Id ?? 0, heroine?.CharacterProfileId ?? 0);
        var starters = team?.GetStartingMembers() ?? [];
        // Zip stops at the shorter list, so places without a starter keep their content.
        foreach (var (place, member) in startingMembers.Zip(starters)) place.Set(member);
    }

    /// Players who haven't chosen a name are called by the title alone.
    static string? SkipperOf(string? name) => name == Localize.I.Get("AccountSkipper") ? name : Localize.I.Format("ClassNewsSkipper", name);

    public static string DateOf(DateTime day) => Localize.I.Format("ClassNewsDate", day.Year, day.Year - FirstYearOfReiwa + 1,
        day.ToString(Localize.I.Get("ClassNewsDay"), CultureInfo.GetCultureInfo(Localize.I.Get("ClassNewsCulture"))));

    static string ScoreOf(MatchResultScene.Argument match)
    {
        if (match.InningScores is not { } scores) return "";
        int top = scores.top?.Sum() ?? 0, bottom = scores.bottom?.Sum() ?? 0;
        // The top halves belong to the side that bats first. With 3 runs in the top and 5 in the
        // bottom, Left gives own 3 and rival 5; otherwise own 5 and rival 3.
        var (own, rival) = match.Bat1St == MatchResultScene.Bat1st.Left ? (top, bottom) : (bottom, top);
        return Localize.I.Format("ClassNewsScore", Player.User.User?.FullSchoolName, own, rival, match.RivalSchoolNameFull);
    }

    // Adds a hitter with a random title, and a pitcher or another hitter. Nobody appears twice.
    void ShowSubCharacter(int competitionId, int heroine)
    {
        // Starts with the heroine, and each Show call adds the girl that it displays.
        List<int> shown = [heroine];
        var hitting = PriorityHitterList.OrderBy(_ => World.Random.Next()).ToList();
        subImageOne.Show(competitionId, hitting, shown);
        // The pitching titles come first, so a hitter fills this picture only if neither yields a
        // girl who isn't shown yet.
        subImageTwo.Show(competitionId, [CharacterTitleType.Era, CharacterTitleType.StrikeOut, .. hitting], shown);
    }

    public void Complete() => Animator.Play(Animator.State, 1);
}
