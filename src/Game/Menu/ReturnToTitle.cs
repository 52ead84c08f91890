using Quorvin.PlayProfileVoice;
using R3;

namespace Quorvin.Scene;

/// Returns to the title. The girl who has greeted the player says goodbye.
public static class ReturnToTitle
{
    const string GoodbyeVoice = "voice_018";

    /// <param name="leave">Receives the action that returns to the title, if the player confirms.</param>
    public static void Ask(Action<Action> leave) =>
        OkCancelDialog.ShowSimpleDialog(Localize.I.Get("Confirm"), Localize.I.Get("ConfirmReturnTitle")).Where(yes => yes).Subscribe(_ =>
        {
            AudioManager.I.PlayVoiceProfileOnInstancePlayer(HomeCharacterVoiceSettings.Get(), GoodbyeVoice);
            leave(() => TitleScene.ChangeScene());
        });
}
