/*
 * Turns the six colours into a JSON object of "#rrggbb" texts, which OstrixAdBuildConfig nests in
 * its own JSON.
 */
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>The colours of the privacy dialog that ad mediation shows.</summary>
public sealed record OstrixQorUserPrivacyConfig(Colour TitleBackground, Colour TitleText, Colour ContentBackground,
    Colour ContentText, Colour ButtonBackground, Colour ButtonText)
{
    internal JsonObject ToJson() => new()
    {
        ["titleBackgroundColor"] = Hex(TitleBackground),
        ["titleTextColor"] = Hex(TitleText),
        ["contentBackgroundColor"] = Hex(ContentBackground),
        ["contentTextColor"] = Hex(ContentText),
        ["buttonBackgroundColor"] = Hex(ButtonBackground),
        ["buttonTextColor"] = Hex(ButtonText),
    };

    /// <summary>
    /// Two digits for each part keep leading zeros: red 1, green 0.5 and blue 0 give "#ff8000".
    /// </summary>
    internal static string Hex(Colour colour) => $"#{Byte(colour.R):x2}{Byte(colour.G):x2}{Byte(colour.B):x2}";

    /// <summary>
    /// Clamping keeps the result within 0 to 255, so it fits two hex digits. 0.5 gives 127.5, which
    /// rounds to the even 128.
    /// </summary>
    static int Byte(float part) => (int)MathF.Round(Math.Clamp(part, 0, 1) * 255);
}
