/*
 * Ties a character to a planning card and a deploy category by id.
 */
namespace Quorvin.Model.Master;

public class SuccessCharacterCard : MasterRecord
{
    public int characterId;
    public int deployCategory;
    public int planningCardId;
}

public class SuccessCharacterCardContainer : ArrayContainer<SuccessCharacterCard>;
