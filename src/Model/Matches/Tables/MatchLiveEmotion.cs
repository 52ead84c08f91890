namespace Quorvin.Model.Master;

public class MatchLiveEmotion : MasterRecord
{
    public int groupId;
    public string message = "";
}

public class MatchLiveEmotionContainer : ArrayContainer<MatchLiveEmotion>;
