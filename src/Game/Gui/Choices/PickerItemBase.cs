/*
 * Base for a picker's rows, each handed its value through SetData, which does nothing unless
 * overridden.
 */
namespace Quorvin.GUI;

public abstract class PickerItemBase : Component
{
    public virtual void SetData(object? value) { }
}
