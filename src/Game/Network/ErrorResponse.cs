using System.Text.Json.Serialization;

namespace Quorvin.Network;

/// What the server says about a refused request.
public sealed class ErrorResponse
{
    public const string UndefinedErrorMessage = "UNDEFINED ERROR MESSAGE";

    public sealed class Error
    {
        public int code;
        public string message = "";
    }

    /// None after a time-out, or when the server sent something else.
    public Error? error;

    /// The player has been told already.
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
