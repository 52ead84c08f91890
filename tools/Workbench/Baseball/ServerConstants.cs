using System.Text;
using Quorvin.Engine;
using Quorvin.Manager;

namespace Quorvin.Workbench.Baseball;

static class ServerConstants
{
    /// What the game would be told by its server.
    public static void Read() =>
        SharedConstants.I = GameJson.ReadFields<Model.Constants.Constants>(Encoding.UTF8.GetString(ContentFiles.Read("server/constants.json")!))!;
}
