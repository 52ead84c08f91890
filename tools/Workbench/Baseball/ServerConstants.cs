using System.Text;
using Quorvin.Engine;
using Quorvin.Manager;

namespace Quorvin.Workbench.Baseball;

static class ServerConstants
{
    /// The constants that the game would receive from its server.
    public static void Read() =>
        SharedConstants.I = GameJson.ReadFields<Model.Constants.Constants>(Encoding.UTF8.GetString(ContentFiles.Read("server/constants.json")!))!;
}
