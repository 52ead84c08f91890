/*
 * Bundles what a training run starts with: its cards, partners, episodes, matches and rules. The
 * arrays are empty rather than null by default, so they can be enumerated even when nothing was
 * filled in.
 */
namespace Quorvin.Model;

/// The starting data of a training run.
public class StoryStartResponse
{
    public int storyId;
    public int prologueEpisodeId;
    public NormalCard[] normalDeckCards = [];
    public SpecialDeckCard[] specialDeckCards = [];
    public NormalCard[] shopCards = [];
    /// <summary>
    /// Their goals are empty until Follow is called with the rules; before that, MaxLevel is 0.
    /// </summary>
    public PartnerCharacterEncounter[] partnerCharacterEncounters = [];
    public EpisodeEncounter[] episodeEncounters = [];
    public SuccessMatch[] matches = [];
    public int teamGradeScore;
    /// <summary>
    /// May be null, while PartnerCharacterEncounter.Follow needs an actual object.
    /// </summary>
    public CardGameRules? rules;

    public class NormalCard
    {
        public int id;
        public int category;
    }

    public class SpecialDeckCard
    {
        public int id;
        public int characterProfileId;
        public string title = "";
        public int cardGroup;
        public int rarity;
        public int imageId;
        public Effect[] effects = [];
        public Condition[] conditions = [];

        public class Effect
        {
            public bool positive;
            public string effect = "";
            public int value;
        }

        public class Condition
        {
            public string condition = "";
            public int value;
        }
    }
}
