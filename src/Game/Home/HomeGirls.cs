using Quorvin.PlayProfileVoice;

namespace Quorvin.Scene;

/// The girls whom the player has chosen for the home screen: the one who greets her, and the partner.
static class HomeGirls
{
    public static void Greet(ICharacter card, Action then) => Choose([new HomeCharacterTask(card.Id)], "HomeCharacterSettingResultText", () =>
    {
        HomeCharacterVoiceSettings.Update();
        then();
    });

    /// <param name="card">Becomes a favorite. Null chooses the girl regardless of her cards.</param>
    public static void MakePartner(int profileId, ICharacter? card, Action then)
    {
        List<ApiTask> tasks = [new MypageUpdateTask(card?.Id, profileId)];
        if (card != null) tasks.Add(new CharactersFavoriteTask(card.Id));
        Choose(tasks, "MypageFavoriteSettingResultText", then);
    }

    static void Choose(List<ApiTask> tasks, string words, Action then) => NetworkManager.I.Connect(new(tasks)
    {
        OnSuccess = () =>
        {
            PassingNote.Show(Localize.I.Get(words));
            then();
        },
        OnError = error => NetworkManager.ShowApiErrorDialog(error),
    });
}
