/*
 * Animates the change of the rate in one or two steps. Show starts AnimationSequence, which sets
 * the starting values, waits and lets Count run the total and the difference side by side. A bonus
 * gets a second step of its own.
 */
using System.Collections;

namespace Quorvin.Dialog;

/// Counts the rate from its value before a set to the new one: first the gain from matches, then the bonus for consecutive sets.
public sealed class LeagueMatchRateGainedDialog : DialogBase<LeagueMatchRateGainedDialog, LeagueMatchRateGainedDialog.Argument, bool>
{
    public sealed record Argument(int BeforeRate, int AfterRate, int ContinuousBonusRate);

    [Layout] readonly RateCounter currentRate = null!, plusDeltaRate = null!, minusDeltaRate = null!, continuousBonusRate = null!;
    [Layout] readonly SceneObject plusText = null!, minusText = null!, continuousBonusContentRoot = null!;
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly float startDelay = 0.4f, continuousBonusStartDelay = 0.5f;

    protected override void OnCreated() => closeButton.OnOneClick(() => Close(false));

    public override void Show(Argument rates) => Run(AnimationSequence(rates));

    IEnumerator AnimationSequence(Argument rates)
    {
        var (before, after) = (rates.BeforeRate, rates.AfterRate);
        bool gained = after >= before;
        // The new rate already contains the bonus, so it is taken off for the first step. From
        // 1000 to 1080 with a bonus of 30, the total first counts to 1050 beside a gain of 50,
        // then to 1080 beside 30.
        int withoutBonus = gained ? after - rates.ContinuousBonusRate : after;
        var delta = gained ? plusDeltaRate : minusDeltaRate;
        (plusText.Active, minusText.Active, continuousBonusContentRoot.Active) = (gained, !gained, false);
        currentRate.SetCurrentRate(before);
        delta.SetCurrentRate(0);
        yield return Wait.Seconds(startDelay);
        // The minus sign is a separate object, so a fall from 1000 to 980 counts up to 20.
        yield return Count((currentRate, before, withoutBonus), (delta, 0, Math.Abs(withoutBonus - before)));
        if (gained && rates.ContinuousBonusRate > 0)
        {
            yield return Wait.Seconds(continuousBonusStartDelay);
            (plusText.Active, continuousBonusContentRoot.Active) = (false, true);
            yield return Count((currentRate, withoutBonus, after), (continuousBonusRate, 0, rates.ContinuousBonusRate));
        }
    }

    /// <summary>
    /// Starts all counters in the same frame and ends when the last one has finished.
    /// </summary>
    static IEnumerator Count(params (RateCounter Counter, int From, int To)[] counts)
    {
        foreach (var (counter, from, to) in counts) counter.PlayAnimation(from, to);
        while (!Array.TrueForAll(counts, count => count.Counter.IsAnimationEnd())) yield return null;
    }
}
