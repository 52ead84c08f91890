/*
 * Holds the memorial link settings: the level cap, the reset material and the conditions for
 * inheriting abilities. Skills, statuses and suitabilities each have a list of conditions of their
 * own shape. The lists start empty, so looping over an unfilled record does nothing.
 */
namespace Quorvin.Model.Constants;

public class MemorialLink
{
    public int levelMax;
    public InheritAbility inheritAbility = new();
    public MemorialReset reset = new();

    public class InheritAbility
    {
        public List<SkillInheritCondition> skills = [];
        public List<StatusInheritCondition> statuses = [];
        public List<SuitabilityInheritCondition> suitabilities = [];

        public class SkillInheritCondition
        {
            public int num;
            public int[] rarityList = [];
        }

        public class StatusInheritCondition
        {
            public float upCoefficient;
        }

        public class SuitabilityInheritCondition
        {
            /// <summary>
            /// Suitabilities nest one level deeper than the other two: each condition carries its
            /// own list of details.
            /// </summary>
            public List<SuitabilityInheritDetail> consts = [];

            /// <summary>
            /// One change of suitability, from the value before to the value after.
            /// </summary>
            public class SuitabilityInheritDetail
            {
                public string type = "";
                public int allPositionSuitability;
                public int primaryPositionSuitability;
                public int beforeSuitability;
                public int afterSuitability;
            }
        }
    }

    public class MemorialReset
    {
        public int itemTrainingMaterialId;
    }
}
