namespace Quorvin.Model.Auth;

/// The school that the player can take over.
public class PretransferResponse
{
    public User? user;

    public class User
    {
        public int id;
        public int youthRank;
        public string fullName = "";
        public string platform = "";
    }
}
