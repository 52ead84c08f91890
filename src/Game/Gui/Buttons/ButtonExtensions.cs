using R3;

namespace Quorvin.GUI;

/// Turns what the pointer does to a button into what the player meant. Bind once, when the component is created:
/// a second binding on the same button stays silent.
public static class ButtonExtensions
{
    const float OtherClickIntervalSecond = 0.1f;
    static readonly TimeSpan SameClickInterval = TimeSpan.FromSeconds(0.5);

    static readonly PerWorld<double> MuteExpireTime = new(() => 0);

    /// An accepted tap silences all buttons for a moment, so that two at once are one.
    public static bool Muted => World.Current.RealTime < MuteExpireTime.Value;

    public static void MuteASecond(float muteTime) => MuteExpireTime.Value = World.Current.RealTime + muteTime;

    /// The standard binding: short presses, and not two of them in quick succession.
    public static void OnOneClick(this Button? button, Action? callback) => button.OnOneClickWithSubscription(callback);

    /// Null without a button.
    public static IDisposable? OnOneClickWithSubscription(this Button? button, Action? callback) =>
        !button.Alive() ? null : button.Own(button.Clicks.Where(_ => !Muted)
            .ThrottleFirst(SameClickInterval)
            .Subscribe(_ =>
            {
                MuteASecond(OtherClickIntervalSecond);
                callback?.Invoke();
            }));
}
