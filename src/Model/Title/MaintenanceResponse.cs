/*
 * Carries an optional maintenance notice; a null one differs from one with an empty message.
 */
namespace Quorvin.Model;

public class MaintenanceResponse
{
    public Maintenance? maintenance;

    public class Maintenance
    {
        public string message = "";
    }
}
