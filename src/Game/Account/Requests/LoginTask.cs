using System.Text;
using OAuth2MacRails;
using Quorvin.Model.Auth;
using Quorvin.Scene;

namespace Quorvin.Network;

public class LoginTask() : ApiTask<LoginResponse>(Post, "/auth/login")
{
    protected override bool RequireAuthDefault => false;

    /// Logs in although another device holds the linked account.
    public void SetZellForceLogin() => AddRequestBody("force_login", true);

    protected override void PrepareRequest() => AddHeader("Authorization", AuthorizationGrant());

    protected override void UpdateModel()
    {
        if (Answer is not { } login) return;
        var token = OAuth2MacToken.Instance;
        (token.AccessToken, token.TokenSecret) = (login.accessToken, login.secret);
        token.ExpireAt = TimeManager.ClientTimeStamp + login.expiresIn;
        CrashService.LogEvent("login");
        CrashService.LogEvent("OS", DeviceInfo.Instance.Platform(), DeviceInfo.Instance.OSVersion());
        AtFirstAfterLoggedInVoice.IsAtFirstAfterLoggedIn = true;
    }

    // The identifier holds the secret before the id. One that can't be read is sent as nothing: the server's refusal
    // then offers the player a fresh start.
    static string AuthorizationGrant()
    {
        string[] parts = Decode(DeviceInfo.Instance.GetIdentifier()).Split(':', 2);
        string credentials = parts.Length == 2 ? $"{parts[1]}:{parts[0]}" : ":";
        return $"Basic {Convert.ToBase64String(Encoding.UTF8.GetBytes(credentials))}";
    }

    static string Decode(string identifier)
    {
        byte[] bytes = new byte[identifier.Length];
        return Convert.TryFromBase64String(identifier, bytes, out int length) ? Encoding.UTF8.GetString(bytes, 0, length) : "";
    }
}
