using System.Text.Json.Serialization;

namespace Quorvin.Network;

/// The server's explanation for a refused request.
public sealed class ErrorResponse
{
    public const string UndefinedErrorMessage = "UNDEFINED ERROR MESSAGE";

    public sealed class Error
    {
        public int code;
        public string message = "";
    }

    /// Null after a time-out, or when the answer isn't from the game server.
    public Error? error;

    /// The player has already seen the message.
    [JsonIgnore] public bool Shown { get; set; }

    [JsonIgnore] public Reason Code => (Reason)(error?.code ?? 0);

    /// The text for the player.
    [JsonIgnore] public string errorMessage
    {
        get
        {
            if (error == null) return Localize.I.Get("ApiErrorUnknown");
            if (!SharedConstants.Loaded) return Localize.I.Format("ApiErrorTableMissing", error.code);
            if (SharedConstants.I.errors.Find(e => e.errorCode == error.code) is { } known) return known.errorMessage;
            Log.ErrorOnce($"The server refused with the unknown code {error.code}");
            return UndefinedErrorMessage;
        }
    }
}
