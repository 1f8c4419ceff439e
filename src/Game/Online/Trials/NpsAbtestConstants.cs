namespace Trovano;

/// <summary>The trial of the progression chain, and its functions as the table names them.</summary>
public static class NpsAbtestConstants
{
    public const string TEST_NAME = "nps";
    public const string NPS = "NPS", NSP_LEGACY = "NPSLegacy", NSP_BOOST = "Boost", NPS_UNIFIED_UPGRADE = "UnifiedUpgrade",
        NPS_CHEAPER_UNIFIED_UPGRADE = "CheaperUnifiedUpgrade";
}
