using System.Globalization;
using Quorvin.Model.Master;

namespace Quorvin.Scene.MatchResult;

/// The newspaper that reports how the school has risen in a tournament.
public sealed class ClassUpExtraAnimationController : Component
{
    /// What a player can be in it for.
    public enum CharacterTitleType { Hit, HomeRun, Rbi, StrikeOut, Era }

    const int FirstYearOfReiwa = 2019;

    static readonly CharacterTitleType[] PriorityHitterList = [CharacterTitleType.Hit, CharacterTitleType.HomeRun, CharacterTitleType.Rbi];

    [Layout] readonly Image captainImage = null!;
    [Layout] readonly ClassUpExtraCharacterTitleDisplay subImageOne = null!, subImageTwo = null!;
    [Layout] readonly ClassUpExtraStartingMemberDisplay[] startingMembers = [];
    [Layout] readonly Text mainTitle = null!, body = null!, date = null!;

    Animator Animator => field ??= Get<Animator>()!;

    public bool IsCompleted => Animator.NormalizedTime >= 1;

    /// The first classes are no news.
    public static bool ContainsClass(CompetitionClass reached) => reached.iconRank is >= 2 and <= 6;

    public void SetContent(CompetitionClass reached)
    {
        Object.Active = true;
        var (competition, team, user) = (Player.Competition.CurrentCompetition, Player.Team.Data?.order, Player.User.User);
        mainTitle.Value = Localize.I.Get($"ClassNewsTitle{reached.iconRank}");
        body.Value = Localize.I.Get($"ClassNewsBody{reached.iconRank}").Replace("$AREA", competition?.Area?.title).Replace("$LOCAL", competition?.Local?.title)
            .Replace("$SCHOOL", user?.FullSchoolName).Replace("$NAME", SkipperOf(user?.fullName));
        date.Value = DateOf(TimeManager.Now);
        captainImage.Picture = team?.Captain?.SkinCharacter?.GetCharacterListLargeSprite();
        ShowSubCharacter(competition?.Id ?? 0);
        var starters = team?.GetStartingMembers() ?? [];
        foreach (var (place, member) in startingMembers.Zip(starters)) place.Set(member);
    }

    /// Who never gave herself a name is called by the title alone.
    static string? SkipperOf(string? name) => name == Localize.I.Get("AccountSkipper") ? name : Localize.I.Format("ClassNewsSkipper", name);

    public static string DateOf(DateTime day) => Localize.I.Format("ClassNewsDate", day.Year, day.Year - FirstYearOfReiwa + 1,
        day.ToString(Localize.I.Get("ClassNewsDay"), CultureInfo.GetCultureInfo(Localize.I.Get("ClassNewsCulture"))));

    // A hitter, whichever title the editor thinks of, and a pitcher.
    void ShowSubCharacter(int competitionId)
    {
        var hitter = PriorityHitterList[World.Random.Next(PriorityHitterList.Length)];
        subImageTwo.Object.Active = subImageOne.TrySetCompetitionSpot(competitionId, hitter)
            && (subImageTwo.TrySetCompetitionSpot(competitionId, CharacterTitleType.Era)
                || subImageTwo.TrySetCompetitionSpot(competitionId, CharacterTitleType.StrikeOut));
    }

    public void Complete() => Animator.Play(Animator.State, 1);
}
