/*
 * Describes an error by code, status, class and message; the texts start empty, not null.
 */
namespace Quorvin.Model.Constants;

public class Error
{
    public int errorCode;
    public string status = "";
    public string errorClass = "";
    public string errorMessage = "";
}
