namespace Quorvin.Model;

/// The data from the tables that the scripts of the card game need. It is sent with the
/// start of a run, so that a resumed run continues with the same rules.
public class CardGameRules
{
    public int seed;
    public bool stacked; // the first deck isn't shuffled
    public List<int> landmarkCards = []; // the cards of the landmarks, in order
    public List<Intimacy> intimacyCurve = [];
    public List<Card> cards = [];
    public List<Section> sections = [];
    public List<PartnerLevel> partnerLevels = [];

    public class Intimacy
    {
        public int totalPoint;
        public int intimacy;
    }

    public class Card
    {
        public int id;
        public string title = "";
        public string description = "";
        public int cardGroup;
        public int rarity;
        public int lifetime;
        public int imageId;
        public int pricePointPower;
        public int pricePointTechnique;
        public int pricePointSpeed;
        public List<StoryStartResponse.SpecialDeckCard.Effect> effects = [];
        public List<StoryStartResponse.SpecialDeckCard.Condition> conditions = [];
    }

    public class Section
    {
        public int id;
        public int sectionNumber;
        public List<Month> months = [];
        public List<WinCondition>? match; // one of them is enough; null without a match
        public Landmark? landmark;
    }

    public class Month
    {
        public int id;
        public int month;
        public int turn;
    }

    public class WinCondition
    {
        public int requireTeamGradeScore;
        public int requireBondsEvidencePower;
        public int requireBondsEvidenceSpeed;
        public int requireBondsEvidenceTechnique;
    }

    public class Landmark
    {
        public string landmark = "";
        public int imageId;
    }

    public class PartnerLevel
    {
        public int partnerCharacterId;
        public int level;
        public int requireIntimacy;
        public int specialTurnCount;
        public int targetPointPower;
        public int targetPointTechnique;
        public int targetPointSpeed;
        public int winEpisodeId;
    }
}
