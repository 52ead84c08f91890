/*
 * Leads through up to three reward displays, one after another, and tells its callers through
 * IsPlaying when they are over. Show writes the backlog entry and starts ShowAll, which opens a
 * display and waits for its finished callback before the next. Press hands a tap to the display
 * that is active at that moment, and the display decides whether it skips or leads on.
 * SceneParameter has to be set, with a reward in it, before Show is called.
 */
using System.Collections;
using Quorvin.Dirarorev.Data;

namespace Quorvin.Dirarorev;

/// Shows the rewards of a drama in a training run: points, then bonds, then treasure boxes. The script waits in the meantime.
public sealed class DirarorevRewardManager : Component
{
    [Layout] readonly SceneObject background = null!, buttonInterception = null!;
    [Layout] readonly DirarorevRewardPointManager rewardPointManager = null!;
    [Layout] readonly DirarorevRewardBondsEvidenceManager rewardBondsEvidenceManager = null!;
    [Layout] readonly DirarorevRewardTreasureBoxManager rewardTreasureBoxManager = null!;

    RewardPresentation[] Presentations => [rewardPointManager, rewardBondsEvidenceManager, rewardTreasureBoxManager];

    public DirarorevParameter? SceneParameter { get; set; }
    public bool IsPlaying { get; private set; }

    /// The drama still has rewards to show.
    public bool IsDue => Exists() && !hasShown;

    /// <summary>
    /// Stays true once Show has run, even after AllOff, so that a later skip of the drama doesn't
    /// show the rewards a second time.
    /// </summary>
    bool hasShown;

    protected override void OnCreated() => buttonInterception.Get<Button>().OnOneClick(Press);

    public bool Exists() => SceneParameter?.Reward is { } reward
        && (reward.RewardPoints.Exists() || reward.BondsEvidenceAmount.Exists() || reward.TreasureBoxAmount.Exists());

    public void Show(bool backgroundActive)
    {
        // Set before the coroutine starts, so that a caller can loop on IsPlaying right after this
        // call.
        IsPlaying = hasShown = true;
        if (CommonDef.FindByRoot(CommonDef.MessageWindowAsset) is { } window) window.Active = false;
        background.Active = backgroundActive;
        buttonInterception.Active = true;
        DirarorevRewardLog.Append(SceneParameter!.Reward!);
        Run(ShowAll(SceneParameter.Reward!));
    }

    IEnumerator ShowAll(SuccessRewardData reward)
    {
        var presentations = new List<Action<Action>>();
        if (reward.RewardPoints.Exists()) presentations.Add(finished => rewardPointManager.Show(reward.CurrentPoints, reward.RewardPoints, finished));
        if (reward.BondsEvidenceAmount.Exists()) presentations.Add(finished => rewardBondsEvidenceManager.Show(reward.BondsEvidenceAmount, finished));
        if (reward.TreasureBoxAmount.Exists()) presentations.Add(finished => rewardTreasureBoxManager.Show(reward.TreasureBoxAmount, finished));
        // The callback comes from RewardPresentation.Press when the player leaves a finished
        // display, so this loop moves at the pace of the taps.
        foreach (var show in presentations) yield return Wait.For(show);
        AllOff();
        // Undoes the SetInput(true) with which DirarorevMainScene.ShowRewards began.
        DirarorevManager.I!.SetInput(false);
    }

    /// A tap anywhere, or a key.
    public void Press() => Array.Find(Presentations, presentation => presentation.Object.Active)?.Press();

    public void AllOff()
    {
        foreach (var presentation in Presentations) presentation.HideAll();
        background.Active = buttonInterception.Active = IsPlaying = false;
    }
}
