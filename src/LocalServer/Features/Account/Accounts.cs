using System.Security.Cryptography;
using System.Text;
using Quorvin.Model.Auth;

namespace Quorvin.LocalServer;

/// How a player comes in: an account of her own, and a login for a while.
sealed class Accounts : Feature
{
    // What follows in the id of a device is its own, and the same when the request comes again.
    const int RandomPart = 32;

    public Accounts()
    {
        Post("/auth/registers", Register).Open().Secret(Device);
        Post("/auth/login", Login).Open().Fresh();
    }

    static string Device(Call call) => call.Text("unique_id") is { Length: > RandomPart } id ? id[RandomPart..] : "";

    // Whoever was cut off before the first login gets the school that is waiting.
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
        // The clock may have been set back since.
        login.founded = Math.Min(login.founded, call.Now);
        call.Server.State.ForgetSealedAnswers(account);
        var token = call.Server.Tokens.Issue(account);
        return new() { accessToken = token.Id, tokenType = "mac", secret = token.Secret, algorithm = "hmac-sha-256", expiresIn = Tokens.Life };
    }

    // "Basic " and the account with its secret, as the identifier holds them the other way round.
    static (long Account, string Secret) Credentials(string authorization)
    {
        const string scheme = "Basic ";
        byte[] text = new byte[authorization.Length];
        return authorization.StartsWith(scheme) && Convert.TryFromBase64String(authorization[scheme.Length..], text, out int length)
            && Encoding.UTF8.GetString(text, 0, length).Split(':') is [var id, var secret] && long.TryParse(id, out long account) ? (account, secret)
            : throw new Refusal(Reason.UnknownAccount);
    }

    /// Hands the school out to the device that asks.
    public static TransfersResponse TakeOver(Call c, Save save)
    {
        string secret = NewSecret();
        save.Login.newSecretHashes.Add(Hash(secret));
        save.Login.platform = c.Part("device").Read("platform", "");
        return new() { userId = (int)save.Account, identifier = Identifier(save.Account, secret) };
    }

    public static string NewSecret() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    /// Good enough without salt: nobody chooses these secrets.
    public static string Hash(string secret) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    public static string Identifier(long account, string secret) => Convert.ToBase64String(Encoding.UTF8.GetBytes($"{secret}:{account}"));
}
