using System.Security.Cryptography;
using System.Text;
using Quorvin.Model.Auth;

namespace Quorvin.LocalServer;

/// Creates accounts, and logs players in for a limited time.
sealed class Accounts : Feature
{
    // The rest of a device's id is unique, and stays the same when the request is repeated.
    const int RandomPart = 32;

    public Accounts()
    {
        Post("/auth/registers", Register).Open().Secret(Device);
        Post("/auth/login", Login).Open().Fresh();
    }

    static string Device(Call call) => call.Text("unique_id") is { Length: > RandomPart } id ? id[RandomPart..] : "";

    // After a lost connection before the first login, returns the same school again.
    static RegisterResponse Register(Call call)
    {
        string platform = call.Read("platform", ""), founder = Device(call) is { Length: > 0 } device ? Hash(device) : "";
        if (founder == "" || call.Server.State.All.FirstOrDefault(save => save.Founder == founder) is not { } waiting)
            return new() { identifier = call.Server.AddSchool(platform, founder) };
        string secret = NewSecret();
        waiting.Login.secretHash = Hash(secret);
        return new() { identifier = Identifier(waiting.Account, secret) };
    }

    static LoginResponse Login(Call call)
    {
        var (account, secret) = Credentials(call.Request.Authorization);
        if (!call.Server.State.Ids.Contains(account)) throw new Refusal(Reason.UnknownAccount);
        var login = call.Server.State.Of(account).Login;
        if (login.deleted) throw new Refusal(Reason.DeletedAccount, 401);
        Refusal.Unless(login.Accepts(Hash(secret), out bool moved), Reason.UnknownAccount);
        if (moved) call.Server.Tokens.Forget(account);
        login.founder = "";
        // The clock may have been set back in the meantime.
        login.founded = Math.Min(login.founded, call.Now);
        call.Server.State.ForgetSealedAnswers(account);
        var token = call.Server.Tokens.Issue(account);
        return new() { accessToken = token.Id, tokenType = "mac", secret = token.Secret, algorithm = "hmac-sha-256", expiresIn = Tokens.Life };
    }

    // "Basic " with account and secret. The identifier contains them in reverse order.
    static (long Account, string Secret) Credentials(string authorization)
    {
        const string scheme = "Basic ";
        byte[] text = new byte[authorization.Length];
        return authorization.StartsWith(scheme) && Convert.TryFromBase64String(authorization[scheme.Length..], text, out int length)
            && Encoding.UTF8.GetString(text, 0, length).Split(':') is [var id, var secret] && long.TryParse(id, out long account) ? (account, secret)
            : throw new Refusal(Reason.UnknownAccount);
    }

    /// Transfers the school to the device that sends the request.
    public static TransfersResponse TakeOver(Call c, Save save)
    {
        string secret = NewSecret();
        save.Login.newSecretHashes.Add(Hash(secret));
        save.Login.platform = c.Part("device").Read("platform", "");
        return new() { userId = (int)save.Account, identifier = Identifier(save.Account, secret) };
    }

    public static string NewSecret() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    /// A hash without salt is enough, because these secrets are random.
    public static string Hash(string secret) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    public static string Identifier(long account, string secret) => Convert.ToBase64String(Encoding.UTF8.GetBytes($"{secret}:{account}"));
}
