/*
 * Tells the interstitial rules which break in play is asking.
 */
namespace Trovano;

public enum InterstitialTrigger { None, AirshipUnlocked, EndGame, GameToZoo, GameRetry }
