/*
 * Moves a school to another device by means of a password that its save holds as a salted hash
 * with an end time. NewPassword stores it, and both the summary by password and the takeover go
 * through Open, which checks it each time. The takeover therefore doesn't rely on an earlier
 * summary.
 */
using System.Security.Cryptography;
using Quorvin.Model.Auth;

namespace Quorvin.LocalServer;

/// Opens a school on another device with its number and a generated password.
sealed class Links : Feature
{
    const int Life = (int)TimeSpan.SecondsPerDay, PasswordLength = 8;

    // Without characters that look alike.
    const string Signs = "abcdefghijkmnpqrstuvwxyz23456789";

    public Links()
    {
        Post("/zell/links_neo", NewPassword).Fresh();
        Get("/zell/prelinks/{0}", c => Transfers.Summary(Find(c, c.Number(0)) ?? throw new Refusal(Reason.UnknownSchool))).Open();
        Post("/zell/prelinks", c => Transfers.Summary(Open(c, c.Number("user_id")))).Open();
        Get("/zell/links/{0}", _ => new LinksShow()).Open();
        Put("/zell/links/{0}", c =>
        {
            Refusal.Unless(c.Read("user_id", 0L) != c.Number(0), Reason.OwnSchool);
            return Accounts.TakeOver(c, Open(c, c.Number(0)));
        }).Open().Fresh();
    }

    // Only the latest password is valid.
    static LinksCreate NewPassword(Call c)
    {
        string password = RandomNumberGenerator.GetString(Signs, PasswordLength);
        c.Save.Link = new() { password = SaltedHash.Of(password), until = c.Now + Life };
        return new() { password = password };
    }

    /// <summary>
    /// An unknown number, a missing link and a wrong password all give the same reason. Only a
    /// matching password reveals that it has ended.
    /// </summary>
    static Save Open(Call c, int account)
    {
        var save = Find(c, account);
        Refusal.Unless(save?.Link?.password.Matches(c.Text("password")) == true, Reason.WrongLink);
        // The end is exclusive: a password made at 1000 works until 87399.
        Refusal.Unless(c.Now < save!.Link!.until, Reason.EndedLink);
        return save;
    }

    static Save? Find(Call c, int account) => c.Server.State.Ids.Contains(account) && c.Server.State.Of(account) is { Deleted: false } save ? save : null;
}
