namespace Quorvin.Network;

public static class ErrorResponseParser
{
    /// Returns an empty record when the text is unreadable.
    public static ErrorResponse Parse(string text)
    {
        try
        {
            if (text != "") return GameJson.Read<ErrorResponse>(text) ?? new();
        }
        catch (Exception e)
        {
            Log.Error($"The error's answer can't be read: {e.Message}");
        }
        return new();
    }
}
