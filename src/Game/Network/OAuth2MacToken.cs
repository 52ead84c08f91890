/*
 * Keeps the key from the login and signs requests with it. AuthorizationHeader puts the time, a
 * random nonce, the method and the address into one text, whose HMAC-SHA256 under TokenSecret
 * becomes the mac.
 */
using System.Security.Cryptography;
using System.Text;

namespace Quorvin.Network;

/// The temporary key from the login. Requests are signed with it.
public sealed class OAuth2MacToken
{
    const string NonceChars = "0123456789abcdef";
    const int NonceLength = 32;
    const int Margin = 10;

    static readonly PerWorld<OAuth2MacToken> Only = new(() => new());

    public static OAuth2MacToken Instance => Only.Value;

    public string AccessToken { get; set; } = "";

    /// Never sent or logged.
    public string TokenSecret { get; set; } = "";

    /// Unix seconds; 0 without a login.
    public long ExpireAt { get; set; }

    /// <summary>
    /// Expires early by the margin: with ExpireAt 1000 the key is good up to 990 and expired from
    /// 991.
    /// </summary>
    public bool IsExpired() => TimeManager.ClientTimeStamp > ExpireAt - Margin;

    public string AuthorizationHeader(Uri uri, string method)
    {
        // Header and signed text must carry the same ts and nonce, or the mac doesn't match.
        string ts = $"{TimeManager.ClientTimeStamp}", nonce = $"{ts}:{RandomNumberGenerator.GetString(NonceChars, NonceLength)}";
        byte[] mac = HMACSHA256.HashData(Encoding.UTF8.GetBytes(TokenSecret), Encoding.UTF8.GetBytes(CreateSignatureBase(ts, nonce, uri, method)));
        // The space keeps the last quotation mark apart from the closing ones; TrimEnd removes it.
        return $"""MAC id="{AccessToken}", nonce="{nonce}", ts="{ts}", mac="{Convert.ToBase64String(mac)}" """.TrimEnd();
    }

    static string CreateSignatureBase(string ts, string nonce, Uri uri, string method) =>
        $"{ts}\n{nonce}\n{method}\n{uri.PathAndQuery}\n{uri.Host}\n{GameDefine.SignaturePort}\n\n";
}
