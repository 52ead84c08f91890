/*
 * Holds the site address, empty until it is filled.
 */
namespace Quorvin.Model.Constants;

public class Vessik
{
    public string siteUrl = "";
}
