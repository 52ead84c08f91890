using Quorvin.Match;

namespace Quorvin.Scene;

/// The way through a level: the games that have to be won in a row, and what comes after them.
public sealed class LeagueWay : Component
{
    [Layout] readonly SceneObject sets = null!, set = null!, promotion = null!;
    [Layout] readonly MatchCountButton game = null!;
    [Layout] readonly LeagueMatchLevelIconPresenter level = null!;

    /// The buttons of the current games.
    public List<MatchCountButton> Games { get; } = [];

    public void Show(LeagueMatchStatus status)
    {
        sets.DestroyChildren();
        Games.Clear();
        if (status is not { LevelMaster: { } own, SetMaster: { } present }) return;
        int number = 0;
        foreach (var one in own.Sets.Where(one => !one.IsBossSet))
        {
            var part = set.Copy(sets);
            part.Find<Text>("rule").Value = one.Rule;
            part.Find("arrow")!.Active = !own.IsVip;        // in the upper levels, the rating decides
            for (int i = 0; i < own.matchCount; i++)
            {
                var button = game.Object.Copy<MatchCountButton>(part.Find("games")!);
                button.Set(i, ++number);
                button.Refresh(one.order < present.order ? MatchCommon.PlayType.Win : null, isNext: one == present && i == status.set!.matchCount);
                if (one == present) Games.Add(button);
            }
        }
        promotion.Active = own is { IsVip: false, NextLevel: not null };
        if (promotion.Active) level.Present(own.NextLevel!.level);
    }
}
