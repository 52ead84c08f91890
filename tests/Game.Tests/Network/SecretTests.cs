using System.Text;

namespace Quorvin.Network;

public class SecretTests
{
    /// The log and the files of the game contain nothing that would allow others to play in the player's name.
    [Fact]
    public void Secrets_are_nowhere_in_the_clear()
    {
        using var log = new LogLines();
        using var game = TestGame.New();
        game.Until(() => game.Shows<Scene.TitleScene>());
        game.Send(new RegisterTask());
        game.Send(new UserTask());
        game.Step(120);

        string identifier = DeviceInfo.Instance.GetIdentifier(), login = Encoding.UTF8.GetString(Convert.FromBase64String(identifier));
        string[] secrets = [identifier, login.Split(':')[0], AuthUtil.IdentifierSecret, AuthUtil.UDIDSecret, OAuth2MacToken.Instance.AccessToken,
            OAuth2MacToken.Instance.TokenSecret];
        Assert.DoesNotContain("", secrets);
        Preferences.Save();     // otherwise a worker might change the files while they are being read
        var files = Directory.GetFiles(DataFolder.Root, "*", SearchOption.AllDirectories).Where(file => !file.EndsWith(".lock")).Select(Read);
        Assert.DoesNotContain(log.Lines.Concat(files), text => secrets.Any(text.Contains));

        // The server keeps its own files open.
        static string Read(string file)
        {
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            return new StreamReader(stream, Encoding.Latin1).ReadToEnd();
        }
    }
}
