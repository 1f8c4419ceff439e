/*
 * Reads an error from JSON; a missing node or anything but an object gives null.
 */
using System.Text.Json.Nodes;

namespace Trovano;

public sealed record OstrixDravAdError(int Code, string Message)
{
    public static OstrixDravAdError? Create(JsonNode? value) =>
        value is JsonObject error ? new(error.Whole("code"), error.Text("message")) : null;
}
