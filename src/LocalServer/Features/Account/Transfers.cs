using Quorvin.Model.Auth;

namespace Quorvin.LocalServer;

/// Moves a school to another device, with a mail address and a password.
sealed class Transfers : Feature
{
    public Transfers()
    {
        Post("/auth/email_tokens", Register);
        Post("/auth/email_tokens/confirm", Confirm);
        Get("/transfers", c => new TransferGetResponse
        {
            transfer = new() { available = c.Save.Transfer is { login: not null, lastUpdatedAt: > 0 }, lastUpdatedAt = c.Save.Transfer.lastUpdatedAt },
        });
        Put("/transfers", Keep);
        Get("/transfers/action", c => new TransferActionResponse { transfer = new() { preference = c.Save.Transfer.preference } });
        Post("/user/pretransfer/validate", c => Summary(Find(c))).Open();
        Post("/auth/transfers/email", c => Accounts.TakeOver(c, Find(c))).Open().Fresh();
        Post("/auth/reissue_tokens", Reissue).Open().Secret(c => c.Text("email"));
        Post("/auth/reissue_tokens/reissue", ChangePassword).Open().Secret(c => c.Text("token"));
    }

    /// The description of a school before the player takes it over.
    public static PretransferResponse Summary(Save save) => new()
    {
        user = new() { id = (int)save.Account, youthRank = save.User.youthRank, fullName = save.User.fullName, platform = save.Login.platform },
    };

    // The previous address and password are valid until the new ones are confirmed with the code.
    static void Register(Call c)
    {
        string email = c.Text("email");
        Refusal.Unless(email.IsEmailAddress() && IsFree(c, email), Reason.BadAddress);
        c.Save.Transfer.wanted = new() { email = email, password = Password(c) };
        c.Save.Transfer.code = MailedCode.New(c.Now, out string digits);
        c.Send(email, Mails(c).transferMail, digits);
    }

    // The code stays valid, because the game sends it again when only a later step has failed.
    static object? Confirm(Call c)
    {
        var transfer = c.Save.Transfer;
        if (transfer is not { wanted: { } wanted, code: { } code } || !code.Accepts(c.Text("token"), c.Now)) return new Refusal(Reason.WrongCode);
        Refusal.Unless(IsFree(c, wanted.email), Reason.BadAddress);
        transfer.login = wanted;
        return null;
    }

    static TransferPutResponse Keep(Call c)
    {
        (c.Save.Transfer.preference, c.Save.Transfer.lastUpdatedAt) = (c.Text("preference"), c.Now);
        return new() { transfer = new() { lastUpdatedAt = c.Now } };
    }

    static void Reissue(Call c)
    {
        var save = Owner(c, c.Text("email")) ?? throw new Refusal(Reason.BadAddress);
        save.Transfer.reissue = MailedCode.New(c.Now, out string digits);
        c.Send(save.Transfer.login!.email, Mails(c).passwordMail, digits);
    }

    // The request identifies the player only by the code. A wrong one counts as a failed try for every pending change.
    static object? ChangePassword(Call c)
    {
        var password = Password(c);
        string token = c.Text("token");
        var waiting = c.Server.State.All.Where(save => save.TransferSeen?.reissue?.Holds(c.Now) == true).Select(save => save.Transfer).ToArray();
        if (waiting.FirstOrDefault(transfer => transfer.reissue!.Accepts(token, c.Now)) is not { } found) return new Refusal(Reason.WrongCode);
        (found.login!.password, found.reissue) = (password, null);
        return null;
    }

    static SaltedHash Password(Call c)
    {
        string password = c.Text("password");
        Refusal.Unless(password.IsAccountPassword() && password == c.Text("password_confirmation"), Reason.BadInput);
        return SaltedHash.Of(password);
    }

    static Save Find(Call c)
    {
        string email = c.Text("email");
        Refusal.Unless(email.IsEmailAddress(), Reason.BadAddress);
        return Owner(c, email) is { } save && save.TransferSeen!.login!.password.Matches(c.Text("password")) ? save : throw new Refusal(Reason.WrongPassword);
    }

    // Only one school can have an address.
    static bool IsFree(Call c, string email) => Owner(c, email) is not { } owner || owner == c.Save;

    static Save? Owner(Call c, string email) =>
        c.Server.State.All.FirstOrDefault(save => string.Equals(save.TransferSeen?.login?.email, email, StringComparison.OrdinalIgnoreCase));

    static ServerMessages Mails(Call c) => c.Content.Record<ServerMessages>();
}
