using Quorvin.PlayProfileVoice;
using R3;

namespace Quorvin.Scene;

/// The end of a day at the club. Whoever has greeted the player says goodbye.
public static class ReturnToTitle
{
    const string GoodbyeVoice = "voice_018";

    /// <param name="leave">Gets the way to the title when the player wants to go.</param>
    public static void Ask(Action<Action> leave) =>
        OkCancelDialog.ShowSimpleDialog(Localize.I.Get("Confirm"), Localize.I.Get("ConfirmReturnTitle")).Where(yes => yes).Subscribe(_ =>
        {
            AudioManager.I.PlayVoiceProfileOnInstancePlayer(HomeCharacterVoiceSettings.Get(), GoodbyeVoice);
            leave(() => TitleScene.ChangeScene());
        });
}
