namespace Quorvin.Model.Constants;

public class Constants
{
    public ClientVersion clientVersion = new();
    public List<Error> errors = [];
    public Element element = new();
    public List<string> schoolSuffixes = []; // a school stores the index
    public Character character = new();
    public Success success = new();
    public User user = new();
    public Client client = new();
    public int startTimeOfDay; // the hour at which the game day begins
    public Condition condition = new();
    public Match match = new();
    public Ranking ranking = new();
    public Scarecrow scarecrow = new();
    public IapRails iapRails = new();
    public Events events = new();
    public StatusType statusType = new();
    public AttributeType attributeType = new();
    public CharacterProfileNote characterProfileNote = new();
    public Practice practice = new();
    public int nonDisplayHelpCategory; // left out of the menu
    public AssortmentOrder assortmentOrder = new();
    public string overrideServerUrl = "";
    public IndividualSale individualSale = new();
    public Prerelease prerelease = new();
    public Quest quest = new();
    public Friend friend = new();
    public OrivelleStairs orivelleStairs = new();
    public Competition competition = new();
    public bool parallelRequestAvailable;
    public MemorialLink memorialLink = new();
    public Drill drill = new();
    public Buddy buddy = new();
    public Tutorial tutorial = new();
    public TeamContest teamContest = new();
    public PointConversion pointConversion = new();
    public Announcement announcement = new();
    public Vessik vessik = new();
    public LeagueMatch leagueMatch = new();
    public BuddyAchievement buddyAchievement = new();
    public Emblem emblem = new();
    public TrustNode trustNode = new();
    public Adventure adventure = new();
    public MemorialPhoto memorialPhoto = new();
    public PolicyNote policyNote = new();
}
