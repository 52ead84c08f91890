using System.Collections;

namespace Quorvin.Scene;

/// Celebrates the three best schools of an event, and the player's own place.
public sealed class ChampionResultAnimation : Component
{
    /// The school's place in a ranking in which it has played.
    /// <param name="Tab">0 among all schools, 1 in the feather class.</param>
    public readonly record struct OwnResult(int Score, int Rank, int Tab = 0);

    const string Music = "bgm_006", Standing = "Stand", Finished = "Finish", Skip = "Skip", Receive = "ReceiveReward";

    [Layout] readonly ChampionResultLine[] champions = null!;
    [Layout] readonly ChampionResultLine own = null!;
    [Layout] readonly TabController tabMenu = null!;
    [Layout] readonly Button fullScreenButton = null!, receiveButton = null!;

    Animator Animator => field ??= Get<Animator>()!;

    public static ChampionResultAnimation Open(SceneBase screen) => Layouts.Get("Events/ChampionResult").Copy<ChampionResultAnimation>(screen.Canvas.Object);

    protected override void OnCreated()
    {
        fullScreenButton.OnOneClick(Press);
        receiveButton.OnOneClick(Press);
    }

    /// Always ends, at the latest with the celebration. Places that nobody has taken stay empty.
    public IEnumerator Play(RankingRecord? board, IReadOnlyList<OwnResult> results)
    {
        string before = AudioManager.I.CurrentBgmName;
        AudioManager.I.PlayBgm(Music, isLoop: true, fade: false);
        ulong us = Player.User.User?.id ?? 0;
        var best = (board?.topRanking ?? []).OrderByDescending(school => school.rankingScore).ThenByDescending(school => school.userId == us).ToList();
        for (int i = 0; i < champions.Length; i++) champions[i].Show(best.ElementAtOrDefault(i));
        // A school that only has a place in the feather class must see that it is one there.
        tabMenu.Object.Active = results.Any(result => result.Tab > 0);
        for (int tab = 0; tab < tabMenu.TabCount; tab++) tabMenu.SetButtonInteractable(tab, results.Any(result => result.Tab == tab));
        foreach (var result in results) tabMenu.SetTabClickAction(result.Tab, () => own.Show(Player.User.User!, result));
        if (results.Count > 0) tabMenu.SetTab(results[0].Tab);
        while (Animator.State != Finished) yield return null;
        if (before != "") AudioManager.I.PlayBgm(before, isLoop: true, fade: false);
        else AudioManager.I.StopBgm();
        Object.Destroy();
    }

    /// The first press skips the animation, the next one closes it.
    public void Press() => Animator.SetTrigger(Animator.State == Standing ? Receive : Skip);
}
