using System.Globalization;

namespace Quorvin.LocalServer;

/// The present box. Features that don't show their rewards themselves use it.
sealed class Presents : Feature
{
    public Presents()
    {
        Get("/gifts", c => new PlayerGift
        {
            gifts = (c.Query("only") == "received" ? c.Save.Presents.received : Waiting(c)).ConvertAll(present => Shown(c, present)),
        });
        Put("/gifts/receive", Receive);
    }

    /// Leaves out expired presents, but keeps them in the save: they are available again if the clock was wrong.
    public static List<Present> Waiting(Call c) => c.Save.Presents.waiting.FindAll(present => present.expireAt > c.Now);

    /// The ids of presents that came with a certain letter.
    public static List<ulong> Waiting(Call c, string letter) =>
        [.. Waiting(c).Where(present => present.letter == letter).Select(present => present.id)];

    /// Sends the presents of a letter in "presents.json".
    /// <param name="person">The profile id of the girl in its text.</param>
    /// <param name="number">The number in its text.</param>
    public static void Send(Call c, string letter, int person = 0, int number = 0)
    {
        foreach (var present in LettersOf(c).Of(letter).presents) Put(c, letter, new(present), person, number);
    }

    /// For letters that are sent only once to a school.
    public static void SendOnce(Call c, string occasion, string letter, int person = 0)
    {
        if (c.Save.Presents.occasions.Add(occasion)) Send(c, letter, person);
    }

    /// Adds to a waiting present with the same letter, if there is one.
    public static void Put(Call c, string letter, GiftableReward reward, int person = 0, int number = 0)
    {
        var box = c.Save.Presents;
        var present = Waiting(c)
            .Find(other => (other.letter, other.person, other.number, other.giftableType, other.giftableId) == (letter, person, number, reward.giftableType,
                reward.giftableId));
        if (present == null)
            box.waiting.Add(present = new()
            {
                id = ++box.lastId,
                letter = letter,
                person = person,
                number = number,
                giftableType = reward.giftableType,
                giftableId = reward.giftableId,
            });
        present.quantity += reward.amount;
        (present.createdAt, present.expireAt) = (c.Now, c.Now + LettersOf(c).waitDays * TimeSpan.SecondsPerDay);
    }

    static Letters LettersOf(Call c) => c.Content.Record<Letters>();

    // Girls without room on the roster stay in the box. Missing presents were already claimed.
    static PlayerGiftReceiveNotifyResponse Receive(Call c)
    {
        ulong[] ids = c.Ids("gift_ids");
        var (box, given) = (c.Save.Presents, new Given());
        List<Present> received = [], left = [];
        foreach (var present in Waiting(c).Where(present => ids.Contains(present.id)).OrderBy(present => Array.IndexOf(ids, present.id)))
            if (!Rewards.HasRoom(c, present.giftableType, present.giftableId, present.quantity)) left.Add(present);
            else
            {
                Rewards.Give(c, present.giftableType, present.giftableId, present.quantity, given);
                present.receivedAt = c.Now;
                received.Add(present);
            }
        box.waiting.RemoveAll(received.Contains);
        box.received.AddRange(received);
        box.received.RemoveRange(0, Math.Max(0, box.received.Count - LettersOf(c).kept));
        return new()
        {
            receivedGifts = received.ConvertAll(present => Answered(c, present)),
            unreceivedGifts = left.ConvertAll(present => Answered(c, present)),
            user = Club.Settled(c),
            characters = given.Characters,
            materials = given.Materials,
            items = given.Items,
            memorialPhotos = given.Photos,
        };
    }

    static Gift Shown(Call c, Present present) => Fill(new Gift { expireAt = present.expireAt }, c, present);

    static GiftResponse Answered(Call c, Present present) => Fill(new GiftResponse { expiredAt = present.expireAt }, c, present);

    static T Fill<T>(T gift, Call c, Present present) where T : GiftRecord
    {
        (gift.id, gift.giftableType, gift.giftableId, gift.quantity) = (present.id, present.giftableType, present.giftableId, present.quantity);
        (gift.description, gift.createdAt, gift.receivedAt) = (TextOf(c, present), Written(present.createdAt), Written(present.receivedAt));
        return gift;
    }

    // A newer version may no longer have the letter.
    static string TextOf(Call c, Present present) =>
        string.Format(LettersOf(c).letters.Find(letter => letter.name == present.letter)?.text ?? "", Master.CharacterProfile.Get(present.person)?.CardName,
            present.number);

    static string Written(long time) => time.ToString(CultureInfo.InvariantCulture);
}
