using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>What ad mediation knows about the player once it has started.</summary>
public sealed record OstrixQorSdkConfiguration(int UserAge, int AttTrackingStatus, int ConsentFlowUserGeography)
{
    public static OstrixQorSdkConfiguration? Create(JsonNode? value) => value is JsonObject known
        ? new(known.Whole("userAge"), known.Whole("attrackingStatus"), known.Whole("consentFlowUserGeography"))
        : null;
}
