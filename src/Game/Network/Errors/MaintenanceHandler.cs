using System.Collections;

namespace Quorvin.Manager.Network;

static class MaintenanceHandler
{
    public static IEnumerator Handle(ApiTask apiTask)
    {
        if (apiTask.RetryInterval > 0) MaintenanceContents.RetryTimer = apiTask.RetryInterval;
        if (ReadMessage(apiTask.ResponseText) is { Length: > 0 } message) MaintenanceContents.Message = message;
        MaintenanceScene.ChangeScene();
        yield return null;
    }

    // A proxy in front of the game server may answer with its own page.
    static string? ReadMessage(string text)
    {
        try { return text == "" ? null : GameJson.Read<MaintenanceResponse>(text)?.maintenance?.message; }
        catch (Exception) { return null; }
    }
}
