namespace Quorvin.Scene;

/// The school's rank between its neighbours. After a match that has raised it, the numbers roll on once.
public sealed class MatchTopYouthRankup : Component
{
    const string KeyYouthRankup = "Match.YouthRankup";

    [Layout] readonly Text[] textYouthRanks = [];

    bool isYouthRankuped, isSkiped;

    Animator Animator => field ??= Get<Animator>()!;

    public static void SetYouthRankuped(int risen)
    {
        Preferences.SetInt(KeyYouthRankup, risen);
        Preferences.Save();
    }

    public static int GetYouthRankuped() => Preferences.GetInt(KeyYouthRankup);

    protected override void OnCreated()
    {
        int rank = Player.User.User?.youthRank ?? 0;
        isYouthRankuped = GetYouthRankuped() != 0;
        if (isYouthRankuped) SetYouthRankuped(0);
        int before = isYouthRankuped ? rank - 1 : rank;
        for (int i = 0; i < textYouthRanks.Length; i++)
            textYouthRanks[i].Value = before + i - 1 is var shown and > 0 && !YouthUtility.IsYouthRankMax(shown - 1) ? $"{shown}" : "";
    }

    /// The layout calls it whenever the ranks come into sight.
    public void AnimateYouthRankup()
    {
        Animator.Enabled = isYouthRankuped;
        if (isYouthRankuped && isSkiped) Animator.Play(Animator.State, 1);
    }

    public void PlaySeWithSkipping(Sound sound)
    {
        if (!isSkiped) AudioManager.I.PlaySe(sound);
    }

    protected override void OnDisabled() => isSkiped = true;
}
