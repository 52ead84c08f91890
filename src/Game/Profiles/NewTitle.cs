/*
 * Collects the earned titles that haven't been told yet and announces only the rarest. All of them
 * are marked as told, so later calls pass over the lesser ones too. A player who still wears the
 * first title of the table gets the new one, and the note then waits until that is saved.
 */
using Quorvin.Storage;

namespace Quorvin.Scene;

/// Announces a new title. It replaces the default title automatically.
static class NewTitle
{
    static readonly PlayedIds Told = new("TitlesTold");

    static int First => Master.Epithet.FirstOrDefault()?.id ?? 0;

    public static void Tell()
    {
        var earned = (Player.Mypage.Data?.mypage?.epithets ?? []).Where(id => id != First && !Told.Contains(id)).ToList();
        if (earned.Select(Master.Epithet.Get).MaxBy(title => title?.rarity) is not { } best) return;
        foreach (int id in earned) Told.Add(id);
        if (Player.User.User?.epithetId != First) Say("EpithetEarned");
        else NetworkManager.I.ConnectBackGround(new(new UserUpdateTask(new(best.id))) { OnSuccess = () => Say("EpithetPutOn") });

        void Say(string key) => PassingNote.Show(Localize.I.Format(key, best.title));
    }
}
