/*
 * Holds x and y numbers for placing a character image: a pair for each justification and one for
 * the face cut-in's centre.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_image_position_correction_values")]
public class CharacterImagePositionCorrectionValue : MasterRecord
{
    public int rightJustificationX;
    public int rightJustificationY;
    public int centerJustificationX;
    public int centerJustificationY;
    public int leftJustificationX;
    public int leftJustificationY;
    public int faceCutinCenterX;
    public int faceCutinCenterY;
}
