/*
 * Turns what an endpoint returned into a status and a body: null gives 204, ready bytes pass
 * through unchanged, a refusal brings its own status, and everything else becomes JSON with 200.
 */
namespace Quorvin.LocalServer;

/// A status with an optional JSON text.
sealed record Reply(int Status, byte[] Body)
{
    /// Seconds until the game retries automatically.
    public int RetryAfter { get; init; }

    public static Reply Of(object? value) => value switch
    {
        null => new(204, []),
        byte[] ready => new(200, ready),
        Refusal refusal => Of(refusal),
        _ => new(200, GameJson.WriteBytes(value)),
    };

    /// <summary>
    /// A refusal without a reason has an empty body; NotPossible with the default status gives 400
    /// and code 10000.
    /// </summary>
    public static Reply Of(Refusal refusal) =>
        new(refusal.Status, refusal.Reason == Reason.None
            ? []
            : GameJson.WriteBytes(new Dictionary<string, object>
            {
                ["error"] = new Dictionary<string, object> { ["code"] = (int)refusal.Reason, ["message"] = "" },
            }));
}
