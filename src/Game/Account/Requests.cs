using System.Text;
using Quorvin.GUI.ExternalLink.WithQuery.Target;
using Quorvin.Migration;
using Quorvin.Model.Auth;

namespace Quorvin.Network;

/// Deletes the account permanently.
public class DeleteAccountTask(string code) : ApiTask(Delete, "/auth/removes")
{
    protected override void PrepareRequest() => AddRequestBody("auth_token", code);
}

/// Requests the mailed code that is needed to delete the account.
public class DeleteAccountTokenIssuanceTask(string email) : ApiTask(Post, "/auth/removal_token_issuance")
{
    protected override void PrepareRequest() => AddRequestBody("email", email);
}

/// The device that an account moves to.
public class Device
{
    public string unique_id = "";
    public string platform = "";
    public string device = "";
    public string device_model = "";
    public string os_version = "";

    public static Device This()
    {
        var info = DeviceInfo.Instance;
        return new()
        {
            unique_id = AuthUtil.RandomUDID(),
            platform = info.Platform(),
            device = info.Device(),
            device_model = info.DeviceName(),
            os_version = info.OSVersion(),
        };
    }
}

public sealed class EmailTokensConfirmRequest
{
    public string token = "";
}

/// Sends the mailed code back to the server.
public class EmailTokensConfirmTask() : ApiTask(Post, "/auth/email_tokens/confirm")
{
    public EmailTokensConfirmRequest Param { get; } = new();

    protected override void PrepareRequest() => AddRequestBody("token", Param.token);
}

public sealed class EmailTokensRequest
{
    public string email = "", password = "", password_confirmation = "";
}

/// Asks for a code by mail, to register address and password for a move to another device.
public class EmailTokensTask() : ApiTask(Post, "/auth/email_tokens")
{
    public EmailTokensRequest Param { get; } = new();

    protected override void PrepareRequest()
    {
        AddRequestBody("email", Param.email);
        AddRequestBody("password", Param.password);
        AddRequestBody("password_confirmation", Param.password_confirmation);
    }
}

/// Requests a new password with which the school can be opened on another platform.
public class LinksPasswordTask() : ApiTask<LinksCreate>(Post, "/zell/links_neo")
{
    public LinksCreate? ResponseLinksCreate => Answer;
}

public sealed class LinksRequest
{
    public ulong userId;
    public string password = "";
    public Device device = new();
}

/// The link with the edition for the other platform: asks for it, or takes a school over to this device.
public class LinksTask(LinksTask.Mode mode, LinksRequest? request = null) : ApiTask(mode == Mode.Show ? Get : Put, PathOf(mode, request))
{
    public enum Mode { Show, Update }

    public const string ZellGamesKey = "ZellGamesId";

    LinksShow? shown;

    public LinksRequest Param { get; } = request ?? new();
    public TransfersResponse? ResponseLinksUpdate { get; private set; }

    protected override bool RequireAuthDefault => false;

    static string PathOf(Mode mode, LinksRequest? request) => mode switch
    {
        Mode.Show => $"/zell/links/{ulong.Parse(AuthUtil.GetUserId())}",
        Mode.Update => $"/zell/links/{request!.userId}",
        _ => throw new ArgumentOutOfRangeException(nameof(mode)),
    };

    protected override void PrepareRequest()
    {
        if (mode == Mode.Show) return;
        Param.device = Device.This();
        AddRequestBody("password", Param.password);
        if (AuthUtil.GetUserId() is { Length: > 0 } id) AddRequestBody("user_id", ulong.Parse(id));
        AddRequestBody("device", Param.device);
    }

    protected override bool Parse()
    {
        if (mode == Mode.Show) shown = GameJson.Read<LinksShow>(ResponseText);
        else ResponseLinksUpdate = GameJson.Read<TransfersResponse>(ResponseText);
        return true;
    }

    protected override void UpdateModel()
    {
        if (shown?.olg_id is not { Length: > 0 } id) return;
        PrefUtil.SetString(ZellGamesKey, id);
        PrefUtil.Save();
    }
}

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

    // The identifier contains the secret and then the id. An unreadable one is sent as an empty
    // string: the server then refuses it, and the player is offered a fresh start.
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

/// Shows a school before it is linked: that of this device, or the one whose number and password were entered.
public class PreLinksTask(PreLinksTask.Mode mode, LinksRequest? request = null) : ApiTask<PretransferResponse>(mode == Mode.Show ? Get : Post, PathOf(mode))
{
    public enum Mode { Show, Create }

    public LinksRequest param { get; } = request ?? new();
    public PreLinks PreLinks { get; } = new();

    protected override bool RequireAuthDefault => false;

    static string PathOf(Mode mode) => mode switch
    {
        Mode.Show => $"/zell/prelinks/{ulong.Parse(AuthUtil.GetUserId())}",
        Mode.Create => "/zell/prelinks",
        _ => throw new ArgumentOutOfRangeException(nameof(mode)),
    };

    protected override void PrepareRequest()
    {
        if (mode == Mode.Show) return;
        AddRequestBody("user_id", param.userId);
        AddRequestBody("password", param.password);
    }

    protected override void UpdateModel() => PreLinks.Model = Answer;
}

public sealed class PretransferRequest
{
    public string email = "", password = "";
}

/// Shows which school belongs to a mail address.
public class PretransferTask() : ApiTask<PretransferResponse>(Post, "/user/pretransfer/validate")
{
    public PretransferRequest Param { get; } = new();
    public PretransferResponse? Model => Answer;

    protected override bool RequireAuthDefault => false;

    protected override void PrepareRequest()
    {
        AddRequestBody("email", Param.email);
        AddRequestBody("password", Param.password);
    }
}

/// Creates a new account for this device.
public class RegisterTask() : ApiTask<RegisterResponse>(Post, "/auth/registers")
{
    protected override bool RequireAuthDefault => false;

    protected override void PrepareRequest()
    {
        var device = DeviceInfo.Instance;
        AddRequestBody("unique_id", AuthUtil.RandomUDID());
        AddRequestBody("platform", device.Platform());
        AddRequestBody("device", device.Device());
        AddRequestBody("device_model", device.DeviceName());
        AddRequestBody("os_version", device.OSVersion());
        if (AuthUtil.TempOldUserId is { } oldUser) AddRequestBody("old_user_id", oldUser);
    }

    protected override void UpdateModel()
    {
        if (Answer is not { } account) return;
        AuthUtil.SetIdentifier(account.identifier);
        CrashService.LogEvent("sign_up");
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.RegistrationDate, TimeManager.Now);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.Platform, DeviceInfo.Instance.Platform());
        // A fifth of the players form a control group that sees no campaigns.
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.ControlGroup, World.Current.Random.Next(5) == 4 ? 1 : 0);
    }
}

public sealed class ReissueTokensReissueRequest
{
    public string token = "", password = "", password_confirmation = "";
}

/// Sets a new password with the mailed code.
public class ReissueTokensReissueTask() : ApiTask(Post, "/auth/reissue_tokens/reissue")
{
    public ReissueTokensReissueRequest Param { get; } = new();

    protected override bool RequireAuthDefault => false;

    protected override void PrepareRequest()
    {
        AddRequestBody("token", Param.token);
        AddRequestBody("password", Param.password);
        AddRequestBody("password_confirmation", Param.password_confirmation);
    }
}

public sealed class ReissueTokensRequest
{
    public int user_id;
    public string email = "";
}

/// Asks for a code by mail, for a new password.
public class ReissueTokensTask() : ApiTask(Post, "/auth/reissue_tokens")
{
    public ReissueTokensRequest Param { get; } = new();

    protected override bool RequireAuthDefault => false;

    protected override void PrepareRequest()
    {
        AddRequestBody("user_id", Param.user_id);
        AddRequestBody("email", Param.email);
    }
}

/// Exchanges a code for rewards. Gems and other points come with the player's record.
public class SerialsTask() : ApiTask<Serials>(Patch, "/serials")
{
    public sealed class RequestParameter
    {
        public string code = "";
    }

    public RequestParameter Param { get; } = new();

    protected override void PrepareRequest() => AddRequestBody("code", Param.code);

    protected override void UpdateModel()
    {
        foreach (var reward in Answer?.rewards ?? []) Player.Item.AddReward(reward.giftableType, reward.giftableId, reward.quantity);
    }
}

/// Fetches the settings of the old device.
public class TransfersActionTask() : ApiTask<TransferActionResponse>(Get, "/transfers/action");

public sealed class TransfersEmailRequest
{
    public string email = "", password = "";
    public Device device = new();
}

/// Takes a school over to this device.
public class TransfersEmailTask() : ApiTask<TransfersResponse>(Post, "/auth/transfers/email")
{
    public TransfersEmailRequest Param { get; } = new();
    public TransfersResponse? Model => Answer;

    protected override bool RequireAuthDefault => false;

    protected override void PrepareRequest()
    {
        Param.device = Device.This();
        AddRequestBody("email", Param.email);
        AddRequestBody("password", Param.password);
        AddRequestBody("device", Param.device);
    }
}

/// Whether the player can move to another device, and how old the copy of her settings is.
public class TransfersTask() : ApiTask<TransferGetResponse>(Get, "/transfers");

/// Uploads a copy of this device's settings.
public class TransfersUpdateTask() : ApiTask<TransferPutResponse>(Put, "/transfers")
{
    public sealed class RequestParameter
    {
        public string preference = "";
    }

    public RequestParameter Param { get; } = new();

    protected override void PrepareRequest()
    {
        Param.preference = PreferenceMigrator.Export();
        AddRequestBody("preference", Param.preference);
    }
}

/// Tells the campaign's website which player comes from the game.
public class VessikTokenTask() : ApiTask<Vessik.ApiResponseModel>(Post, "/vessik_user_tokens");
