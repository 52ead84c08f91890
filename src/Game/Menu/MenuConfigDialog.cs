/*
 * Connects the controls of the settings dialog to the properties of SettingManager when the dialog
 * is created. Sliders go through Bind and groups of buttons through Choose. Both first show the
 * stored value and then write each change straight back, so there is no separate save step.
 * SettingManager holds the values, and the dialog only mirrors them in its sliders and marks.
 */
using System.Numerics;
using Quorvin.Manager.Notification;
using R3;

namespace Quorvin.Scene;

/// The player's settings. Every change takes effect at once.
public sealed class MenuConfigDialog : DialogBase<MenuConfigDialog>
{
    /// <summary>
    /// Choose compares these with the stored speed by exact equality. If one is changed here, a
    /// player who has stored the old number sees no button marked until she presses one.
    /// </summary>
    const float SlowMessages = 0.3f, NormalMessages = 0.02f, FastMessages = 0.001f;

    [Layout] readonly Slider SeSlider = null!, BgmSlider = null!, VoiceSlider = null!;
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly Button messageSlowButton = null!, messageNormalButton = null!, messageFastButton = null!;
    [Layout] readonly Button pushActNotificationOnButton = null!, pushActNotificationOffButton = null!;
    [Layout] readonly Button pushParticipationNotificationOnButton = null!, pushParticipationNotificationOffButton = null!;
    [Layout] readonly Button pushDrillNotificationOnButton = null!, pushDrillNotificationOffButton = null!;
    [Layout] readonly Button birthdayAnimationOnButton = null!, birthdayAnimationOffButton = null!;
    [Layout] readonly Button button30Fps = null!, button60Fps = null!;
    [Layout] readonly SceneObject staminaReminder = null!, practiceReminder = null!, drillReminder = null!;
    [Layout] readonly ScrollView contentScrollRect = null!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Close);
        // The three reminder sections are hidden together while the empty notification
        // implementation is bound.
        staminaReminder.Active = practiceReminder.Active = drillReminder.Active = LocalNotifyManager.I.NotificationBind is not EmptyNotificationImplement;
        Bind(SeSlider, SettingManager.SeValue, value => SettingManager.SeValue = value);
        Bind(BgmSlider, SettingManager.BgmValue, value => SettingManager.BgmValue = value);
        Bind(VoiceSlider, SettingManager.VoiceValue, value => SettingManager.VoiceValue = value);
        Choose(SettingManager.MessageSpeedValue, value => SettingManager.MessageSpeedValue = value,
            (messageSlowButton, SlowMessages), (messageNormalButton, NormalMessages), (messageFastButton, FastMessages));
        Choose(SettingManager.PushActNotificationOn, value => SettingManager.PushActNotificationOn = value,
            (pushActNotificationOnButton, true), (pushActNotificationOffButton, false));
        Choose(SettingManager.PushParticipationNotificationOn, value => SettingManager.PushParticipationNotificationOn = value,
            (pushParticipationNotificationOnButton, true), (pushParticipationNotificationOffButton, false));
        Choose(SettingManager.PushDrillNotificationOn, value => SettingManager.PushDrillNotificationOn = value,
            (pushDrillNotificationOnButton, true), (pushDrillNotificationOffButton, false));
        Choose(SettingManager.BirthdayAnimationOn, value => SettingManager.BirthdayAnimationOn = value,
            (birthdayAnimationOnButton, true), (birthdayAnimationOffButton, false));
        Choose(SettingManager.TargetFrameRate, value =>
        {
            // The rate can only be switched here, not set, so pressing the active rate must do
            // nothing. At the default rate, an unguarded press of the 60 button would switch away
            // from it.
            if (value != SettingManager.TargetFrameRate) SettingManager.SwitchTargetFrameRate();
        }, (button30Fps, SettingManager.AnotherTargetFrameRate), (button60Fps, SettingManager.DefaultTargetFrameRate));
    }

    /// <summary>
    /// Returns the list to its start position, (0, 1), whenever the dialog is shown.
    /// </summary>
    public override void Show() => contentScrollRect.NormalizedPosition = Vector2.UnitY;

    void Bind(Slider slider, float value, Action<float> store)
    {
        slider.Value = value;
        Own(slider.Changes.Subscribe(store));
    }

    /// Marks the button of the current value, if any, and the one that is pressed.
    static void Choose<T>(T current, Action<T> store, params (Button Button, T Value)[] choices)
    {
        Mark(current);
        foreach (var (button, value) in choices)
            button.OnOneClick(() =>
            {
                store(value);
                Mark(value);
            });

        void Mark(T chosen)
        {
            // Sets every mark, so the previous one is cleared in the same pass. A stored speed of
            // 0.05 equals none of the three values and marks no button. Each button needs a child
            // named "mark", or this throws.
            foreach (var (button, value) in choices) button.Object.Find("mark")!.Active = Equals(value, chosen);
        }
    }
}
