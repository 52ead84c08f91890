using Quorvin.GUI;

namespace Quorvin.LocalServer;

/// The player's account and her school.
sealed class Club : Feature
{
    const int LongestName = 10, LongestSchoolName = 8, Policies = 4, BasicCoaching = 10;

    public Club()
    {
        Get("/user", c => new PlayerUser { user = Settled(c) });
        Patch("/user", c => new PlayerUser { user = Change(c, c.Part("user")) });
        Put("/user/recover_act", Refresh);
        Put("/user/star_piece", c => new PlayerUser { user = Exchange(c) });
    }

    /// Adds the stamina that was recovered since the last request.
    public static User Settled(Call c)
    {
        c.Save.User.coachingPower = BasicCoaching + c.Save.User.youthRank / 2;
        ActRecovery.Settle(c.Save.User, c.Now, c.Constants.client.actRecoverTime);
        return c.Save.User;
    }

    /// A drink or some gems add a full maximum to the current stamina. The answer contains the drink even if it was the last one.
    static RecoveryActResponse Refresh(Call c)
    {
        var user = Settled(c);
        Refusal.Unless(user.act < user.actMax, Reason.NotPossible);
        Item? left = null;
        if (c.Read("resource_type", "") == nameof(ItemType.RecoverItem))
        {
            int drink = c.Number("resource_id");
            Refusal.Unless(Master.ItemRecoverItem.Get(drink) != null, Reason.NoItems);
            Prices.Pay(c, ItemType.RecoverItem, drink, 1);
            left = Prices.Left(c, ItemType.RecoverItem, drink);
        }
        else Prices.PayStars(user, c.Constants.user.starForRecoverAct);
        user.act += user.actMax;
        return new() { user = user, item = left };
    }

    /// Every full set of pieces is converted to a gem, the rest is kept.
    static User Exchange(Call c)
    {
        var user = Settled(c);
        var (gems, rest) = Math.DivRem(user.starPiece, c.Constants.user.starPieceExchaneRate);
        Refusal.Unless(gems > 0, Reason.NotPossible);
        (user.freeStar, user.starPiece) = (user.freeStar + gems, rest);
        return user;
    }

    static User Change(Call c, Fields wanted)
    {
        var user = Settled(c);
        if (wanted.Has("userName")) user.fullName = Name(wanted.Text("userName"), user.fullName, LongestName);
        if (wanted.Has("schoolName")) user.schoolName = Name(wanted.Text("schoolName"), user.schoolName, LongestSchoolName);
        user.schoolSuffix = wanted.Read("schoolSuffix", user.schoolSuffix);
        user.localId = wanted.Read("localId", user.localId);
        user.exhibitionAllow = wanted.Read("exhibitionAllow", user.exhibitionAllow);
        user.usherPolicy = wanted.Read("usherPolicy", user.usherPolicy);
        if (wanted.Has("supportCharacterId")) user.supportCharacterId = c.Save.Cards.Owned(wanted.Read<ulong>("supportCharacterId"));
        user.epithetId = wanted.Read("epithetId", user.epithetId);
        Refusal.Unless(user.schoolSuffix >= 0 && user.schoolSuffix < c.Constants.schoolSuffixes.Count, Reason.NotPossible);
        Refusal.Unless(Master.Local.Get(user.localId) != null, Reason.NotPossible);
        Refusal.Unless(user.usherPolicy is >= 0 and < Policies, Reason.NotPossible);
        Refusal.Unless(user.epithetId == 0 || c.Save.Epithets.ids.Contains(user.epithetId), Reason.NotPossible);
        return user;
    }

    // The game's forms check names, too, but an invalid name would break every screen that shows it.
    static string Name(string name, string current, int longest)
    {
        Refusal.Unless(name == current || !name.IsSpace() && name.Length <= name.MostCharacters(longest) && !name.Any(char.IsControl)
            && NgWords.RemoveNgWord(name) == name, Reason.BadWords);
        return name;
    }
}
