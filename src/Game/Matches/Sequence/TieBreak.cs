namespace Quorvin.Match.Game.Sequence;

using System.Collections;

/// The extra innings after a tie. Each half begins with two runners.
public static class TieBreak
{
    const string LateInnings = "bgm_205", KnownKey = "TieBreakKnown";

    // The first time there is more to read.
    const float FirstTime = 0.55f;

    public static void PlayMusic() => AudioManager.I.PlayBgm(LateInnings, isLoop: true, fade: false);

    public static IEnumerator Play()
    {
        bool isKnown = Preferences.HasKey(KnownKey);
        Preferences.SetInt(KnownKey, 1);
        PlayMusic();
        Context.Displays.Stand?.GetUp();
        var call = Layouts.Get("Match/TieBreak").Copy<Animator>(Context.Sequence!.CutInParent);
        call.Object.Find<Text>("ruleWords").Key = isKnown ? "MatchFieldTieBreakRunners" : "MatchFieldTieBreakRule";
        if (!isKnown) call.Speed = FirstTime;
        yield return new LayoutWait(() => call.Is("Over"), "The call of the tie-break never ended");
        call.Object.Destroy();
    }
}
