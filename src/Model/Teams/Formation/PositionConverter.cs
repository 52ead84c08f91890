namespace Quorvin.Scene.OrderFormation.Logic.Emblem;

/// A set of places on the crest ring is a number with one bit for each. A rotation turns a crest's shape to its current places.
public static class PositionConverter
{
    static int Slots => SharedConstants.I.emblem.positionSlot;

    public static int RotatePosition(int position, int rotateCount)
    {
        int full = 1 << Slots;
        for (; rotateCount > 0; rotateCount--)
        {
            position <<= 1;
            if (position >= full) position = position % full + 1;
        }
        return position;
    }

    public static int SlotToPosition(int slot, int shape) => RotatePosition(shape, slot);

    /// The smallest rotation that leads to these places, or -1 if there is none.
    public static int PositionToSlot(int position, int shape)
    {
        for (int slot = 0; slot < Slots; slot++)
            if (SlotToPosition(slot, shape) == position) return slot;
        return -1;
    }
}
