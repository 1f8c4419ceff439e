using System.Security.Cryptography;
using System.Text;

namespace Trovano;

public static class NetworkUtils
{
    /// <summary>The MD5 hash of a text, as 32 lower-case hexadecimal digits.</summary>
    public static string GenerateMD5(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));
}
