/*
 * Adds nothing of its own to the singleton it derives from.
 */
namespace Trovano;

public sealed class AdToIAPManager : Singleton<AdToIAPManager>;
