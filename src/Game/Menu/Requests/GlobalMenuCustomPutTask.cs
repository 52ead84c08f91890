/*
 * Sends the menu arrangement as JSON, encoded in UTF-8 and then Base64; a reader must undo these
 * steps in reverse order.
 */
using System.Text;
using Quorvin.Model;

namespace Quorvin.Network;

/// Keeps the player's arrangement of the menu.
public class GlobalMenuCustomPutTask(GlobalMenuCustomSettingCollection settingCollection) : ApiTask(Put, "/user/client_preferences")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("preferenceType", PlayerGlobalMenuCustomController.Key);
        AddRequestBody("preference", Convert.ToBase64String(Encoding.UTF8.GetBytes(GameJson.Write(settingCollection))));
    }
}
