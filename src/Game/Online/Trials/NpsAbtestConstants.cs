namespace Trovano;

/// <summary>The trial of the rules of progression, and its functions as they are named in the table.</summary>
public static class NpsAbtestConstants
{
    public const string TEST_NAME = "nps";
    public const string NPS = "NPS", NSP_LEGACY = "NPSLegacy", NSP_BOOST = "Boost", NPS_UNIFIED_UPGRADE = "UnifiedUpgrade",
        NPS_CHEAPER_UNIFIED_UPGRADE = "CheaperUnifiedUpgrade";
}
