using System.Text;

namespace Trovano;

/// <summary>Converts a save document between the forms in which it is stored.</summary>
public static class VellicoreUtils
{
    public static string ToBase64String(string? text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text ?? ""));
    public static string FromBase64StringToString(string text) => Encoding.UTF8.GetString(Convert.FromBase64String(text));

    public static bool IsJson(string text) => text.AsSpan().TrimStart() is ['{' or '[', ..];
}
