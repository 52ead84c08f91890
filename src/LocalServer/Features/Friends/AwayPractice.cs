/*
 * Sends one of the player's girls to another school for a fixed time and pays out what she brings
 * back. Send checks the school and the girl, takes the club budget and stores the whole outcome in
 * c.Save.Sisters.away. Shown reports that record to the game, and Welcome clears it and hands over
 * its contents once returnAt has passed. A null record means that nobody is away, which is how the
 * limit of one girl is kept.
 */
using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;

namespace Quorvin.LocalServer;

/// One girl at a time can practice at another school, and brings back a reward.
sealed class AwayPractice : Feature
{
    const int Percent = 100;

    public AwayPractice()
    {
        Get("/character/practice", c => new PlayerParticipation { practice = Shown(c) });
        Get("/character/practice/candidates", c => new Candidates { schools = Hosts(new(c)) });
        Post("/character/practice", c =>
        {
            Send(c, c.Save.Cards[c.Read<ulong>("userCharacterId")]);
            return new PlayerParticipation { practice = Shown(c) };
        });
        Put("/character/practice/finish", Welcome);
    }

    // The game already has the list of the player's friends.
    static List<Friendship> Hosts(SisterBook book) => [.. book.Skippers.Except(book.Friends).Select(book.Of)];

    /// <summary>
    /// Null when nobody is away. It may also change the save: a return more than one full period
    /// ahead of now is pulled in, so with a period of 8 hours and a clock set back by a day, she is
    /// due in 8 hours and not in 32. The school is left null if Find no longer knows it.
    /// </summary>
    static Participation? Shown(Call c)
    {
        if (c.Save.Sisters.away is not { } away) return null;
        // The clock may have been set back in the meantime.
        away.returnAt = Math.Min(away.returnAt, c.Now + Period(c));
        var book = new SisterBook(c);
        return new()
        {
            userCharacterId = away.girl,
            school = book.Find(away.school) is { } sister ? book.Of(sister) : null,
            returnAt = away.returnAt,
            rewards = away.souvenirs,
            learnableSkillId = away.skill,
        };
    }

    /// <summary>
    /// The constant counts hours and the result is in seconds, like c.Now, so 8 becomes 28,800.
    /// Guests uses the same length for its visitors.
    /// </summary>
    public static long Period(Call c) => c.Constants.practice.period * TimeSpan.SecondsPerHour;

    static void Send(Call c, Character girl)
    {
        var book = new SisterBook(c);
        var life = new ClubLife(c.Save);
        var sister = book.Named(c.Read<ulong>("targetUserId"));
        Refusal.Unless(book.Friends.Concat(book.Skippers).Contains(sister), Reason.UnknownSchool);
        Refusal.Unless(c.Save.Sisters.away == null, Reason.SomebodyAway);
        Refusal.Unless(!life.IsInTeam(girl) && !life.IsInTraining(girl) && !life.IsInDrill(girl) && !life.IsBound(girl), Reason.InLineUp);
        // The school and the girl are checked above, so a refusal over either of them costs
        // nothing.
        Prices.PayBudget(c.Save.User, c.Constants.practice.cost);
        // Rewards and skill are drawn at departure and kept in the save, so asking again can't
        // change them. Next(Percent) gives 0 to 99, so a coachingPower of 10 succeeds on 0 to 9,
        // which is 10 percent. The skill stays null if that fails or the lottery finds no lesson.
        c.Save.Sisters.away = new()
        {
            girl = girl.id,
            school = sister.id,
            returnAt = c.Now + Period(c),
            souvenirs = Souvenirs(c, sister.localId),
            skill = c.Random.Next(Percent) < book.Of(sister).coachingPower
                ? AwayLessons.For(sister.usherPolicy, girl).LotteryByWeight(_ => 1, c.Random)?.id : null,
        };
        Missions.Count(c, MissionType.PracticeSend);
    }

    // All rewards are from one group, without duplicates.
    static List<Participation.Reward> Souvenirs(Call c, int place)
    {
        if (Master.PracticeRewardGroup.Where(group => group.localId == place).LotteryByWeight(group => group.weight, c.Random) is not { } drawn) return [];
        var left = Master.PracticeReward.Where(reward => reward.groupId == drawn.groupId).ToList();
        var souvenirs = new List<PracticeReward>();
        // Ends at drawNum, or earlier if the lottery has nothing more to give. Removing each drawn
        // row prevents duplicates, and left is a list of its own, so the master table keeps its
        // rows.
        while (souvenirs.Count < drawn.drawNum && left.LotteryByWeight(reward => reward.weight, c.Random) is { } souvenir)
        {
            left.Remove(souvenir);
            souvenirs.Add(souvenir);
        }
        return souvenirs.ConvertAll(souvenir => new Participation.Reward
        {
            giftableType = souvenir.giftableType, giftableId = souvenir.giftableId, quantity = souvenir.quantity,
        });
    }

    static void Welcome(Call c)
    {
        if (c.Save.Sisters.away is not { } away || away.returnAt > c.Now) throw new Refusal(Reason.NotPossible);
        // With the record gone, a second finish is refused and another girl can be sent. The local
        // variable still holds what has to be given out.
        c.Save.Sisters.away = null;
        foreach (var souvenir in away.souvenirs) Rewards.Give(c, souvenir.giftableType, souvenir.giftableId, souvenir.quantity);
        // The souvenirs are already handed over here, so only the lesson is lost if no skill was
        // drawn or the girl's card is gone.
        if (Master.Skill.Get(away.skill ?? 0) is not { } skill || c.Save.Cards.Look(away.girl) == null) return;
        var girl = c.Save.Cards[away.girl];
        // She may have learned the skill at home in the meantime.
        if (!girl.HasSkill(skill, needActive: false)) new Lesson(girl, skill).Teach();
    }
}
