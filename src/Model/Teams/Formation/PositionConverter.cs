namespace Quorvin.Scene.OrderFormation.Logic.Emblem;

/// A set of places on the ring of crests is a number with a bit for each. The turn of a crest leads from its shape to where it lies.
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

    /// The smallest turn that leads there, or -1 if none does.
    public static int PositionToSlot(int position, int shape)
    {
        for (int slot = 0; slot < Slots; slot++)
            if (SlotToPosition(slot, shape) == position) return slot;
        return -1;
    }
}
